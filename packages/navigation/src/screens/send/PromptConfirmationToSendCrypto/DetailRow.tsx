/*
 * Draws one line of a list of details: the label with a colon, the value aligned to the right, and
 * an edit button if there is a handler for it. It keeps no state of its own, so the caller decides
 * on the text, the emphasis and the error color.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { EditSvg } from "ui/icons";

interface Props {
  label: string;
  /** Always shown whole: who sends has to be able to compare it. */
  value: string;
  isHighlighted?: boolean;
  hasError?: boolean;
  onEdit?: () => void;
}

/** One of the facts to agree to, with the way to change it. */
export const DetailRow = observer(function DetailRow({
  label,
  value,
  isHighlighted = false,
  hasError = false,
  onEdit,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Row>
      <Label>{`${label}:`}</Label>
      <Value isHighlighted={isHighlighted} hasError={hasError}>
        {value}
      </Value>
      {onEdit && (
        <TouchableOpacity
          accessibilityLabel={`${strings["exchangeComfirmScreen.edit"]}: ${label}`}
          hitSlop={12}
          onPress={onEdit}
        >
          <EditSvg width={18} height={18} color={palette.info} />
        </TouchableOpacity>
      )}
    </Row>
  );
});

/**
 * One line of text needs 19 + 24 + 1 = 44 with padding and border, so the minimum of 48 applies. A
 * value of two lines needs 63 and makes the row grow.
 */
const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 19, color: palette.textAdditional2 },
}));

/**
 * Takes the width that the label and the button leave. `minWidth: 0` lets it get narrower than its
 * content, so a long value wraps.
 */
const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    flex: 1,
    minWidth: 0,
    fontSize: 14,
    lineHeight: 19,
    textAlign: "right",
    color: palette.textMain,
  },
  isHighlighted: { ...fontByWeight("700"), color: palette.primary },
  hasError: { color: palette.error },
}));
