import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { ArrowLeftSvg } from "ui/icons";
import { useSpaceByShape } from "./useSpaceByShape";

interface Props {
  version: string;
  onCancel: () => void;
  /** Without it, the way back is an arrow. */
  backText: string;
}

export const PinScreenHeader = observer(function PinScreenHeader({ version, onCancel, backText }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const marginBottom = useSpaceByShape({ wide: 0, low: 30, high: 80 });
  return (
    <Row style={{ marginBottom }}>
      <TouchableOpacity
        onPress={onCancel}
        hitSlop={15}
        accessibilityLabel={backText || strings["GoBack.text"]}
      >
        {backText ? <BackText>{backText}</BackText> : <ArrowLeftSvg color={palette.textMain} />}
      </TouchableOpacity>
      <Version>v{version}</Version>
    </Row>
  );
});

const Row = variance(View)(() => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    alignSelf: "stretch",
    minHeight: 50,
    paddingHorizontal: 15,
  },
}));

const BackText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 16, lineHeight: 20, color: palette.textMain },
}));

const Version = variance(Text)(({ palette }) => ({
  root: { fontSize: 13, lineHeight: 16, color: palette.textMain },
}));
