/*
 * Shows one uploaded file as a row with an icon, the upload time, the file's type and a delete
 * button. The file's name isn't displayed: only its extension appears, in capitals. Deleting is
 * left to the parent, which gets the press without arguments and has to know which file the row
 * stands for.
 */
import { TouchableOpacity, useDateFormatting, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CrossSvg, PaperSheetSVG } from "ui/icons";
import { getFileExtension } from "../verificationFiles";

interface Props {
  /** The name of the file. */
  file: string;
  /**
   * Removes the line above the row. With three files, only the second and third have one, so lines
   * appear just between rows.
   */
  isFirst: boolean;
  uploadedAt: string;
  onDelete: () => void;
}

/** A file that has been uploaded. */
export const UploadedResultItem = observer(function UploadedResultItem({
  file,
  isFirst,
  uploadedAt,
  onDelete,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Also part of the delete button's accessibility label, so that a screen reader can tell the
  // buttons of several files apart.
  const time = useDateFormatting().formatDateTimeWithYear(uploadedAt);
  return (
    <Row isFirst={isFirst}>
      <Frame>
        <PaperSheetSVG width={20} height={20} color={palette.primary} />
      </Frame>
      <Texts>
        <Time numberOfLines={1}>{time}</Time>
        <Type>{getFileExtension(file).toUpperCase()}</Type>
      </Texts>
      <TouchableOpacity
        accessibilityLabel={`${strings["deleteIdentityUploadedDocument.action.confirm"]}: ${time}`}
        hitSlop={12}
        onPress={onDelete}
      >
        <CrossSvg width={18} height={18} color={palette.uiMain} />
      </TouchableOpacity>
    </Row>
  );
});

const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
  },
  isFirst: { borderTopWidth: 0 },
}));

const Frame = variance(View)(({ palette }) => ({
  root: { padding: 9, borderWidth: 1, borderRadius: 8, borderColor: palette.uiSecondary },
}));

/**
 * Takes all the width that the icon and the delete button leave, which keeps the button at the end
 * of the row.
 */
const Texts = variance(View)(() => ({ root: { flex: 1, gap: 2 } }));

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));

const Type = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional2 },
}));
