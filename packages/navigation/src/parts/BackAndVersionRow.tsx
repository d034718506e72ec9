import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { ArrowLeftSvg } from "ui/icons";

interface Props {
  appVersion: string;
  /** Called by the back button. Without this function, there is no back button. */
  onBack?: () => void;
  /** Replaces the arrow of the back button. */
  backText?: string;
  /** The label of the arrow for screen readers. Set this if the button does more than go back. */
  backLabel?: string;
  /**
   * Whether the row has a coloured background. If so, the arrow and the version use a stronger colour, because grey
   * would be too faint.
   */
  isOnColor?: boolean;
}

/** The back button and the app's version, for phones. In wide windows, the header of the centred card shows them. */
export const BackAndVersionRow = observer(function BackAndVersionRow({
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
