import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, Text, type ViewStyle } from "react-native";
import { CopySvg } from "../../icons";

interface Props {
  text: string;
  onPress?: (text: string) => void;
  large?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A text that the user can press to copy it. */
export const SettingsClickableTag = observer(function SettingsClickableTag({
  text,
  onPress,
  large = false,
  style,
}: Props) {
  const { palette } = useTheme();
  return (
    <Tag large={large} style={style} onPress={() => onPress?.(text)}>
      <Title>{text}</Title>
      <CopySvg width={14} height={14} color={palette.whitey} />
    </Tag>
  );
});

const Tag = variance(TouchableOpacity)(() => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 5,
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 20,
    backgroundColor: "#DE7F0C",
  },
  large: { paddingVertical: 5, paddingHorizontal: 10 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginRight: 7, fontSize: 12, color: palette.whitey },
}));
