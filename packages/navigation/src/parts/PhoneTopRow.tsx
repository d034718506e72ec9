import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { ArrowLeftSvg } from "ui/icons";

interface Props {
  appVersion: string;
  /** Without it there is no way back. */
  onBack?: () => void;
  /** Stands in the place of the arrow. */
  backText?: string;
  /** What the arrow does for screen readers, where it does more than lead back. */
  backLabel?: string;
  /** On a coloured ground grey is too faint. */
  isOnColor?: boolean;
}

/** The way back and the version: on phones, what the head of the centred card holds in wide windows. */
export const PhoneTopRow = observer(function PhoneTopRow({
  appVersion,
  onBack,
  backText,
  backLabel,
  isOnColor = false,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const color = isOnColor ? palette.textMain : palette.uiMain;
  return (
    <Row>
      {onBack && (
        <TouchableOpacity
          onPress={onBack}
          hitSlop={15}
          accessibilityLabel={backText || backLabel || strings["GoBack.text"]}
        >
          {backText ? <BackText>{backText}</BackText> : <ArrowLeftSvg color={color} />}
        </TouchableOpacity>
      )}
      <Version style={{ color }}>v{appVersion}</Version>
    </Row>
  );
});

const Row = variance(View)(() => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    minHeight: 50,
    paddingHorizontal: 15,
  },
}));

const BackText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.textMain },
}));

const Version = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginLeft: "auto", fontSize: 13, lineHeight: 16 },
}));
