import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Heading } from "../../controls";

interface Props {
  title: string;
  /**
   * Leaves out the space above the heading. Set this if there is nothing above it, or if the page already leaves a gap
   * there.
   */
  first?: boolean;
  Tag?: ReactNode;
  Icon?: ReactNode;
  onIconPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const SettingsGroupTitle = observer(function SettingsGroupTitle({
  title,
  first = false,
  Tag,
  Icon,
  onIconPress,
  style,
}: Props) {
  const strings = useStrings();
  return (
    <Row first={first} style={style}>
      <Title>{title}</Title>
      {Tag}
      {Icon ? (
        <IconButton
          testID="secure_tfa_info_icon"
          accessibilityLabel={strings["2fa.tooltip"]}
          disabled={!onIconPress}
          hitSlop={10}
          onPress={onIconPress}
        >
          {Icon}
        </IconButton>
      ) : null}
    </Row>
  );
});

const Row = variance(View)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    paddingTop: 24,
    paddingBottom: 12,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { paddingTop: 15, paddingBottom: 10, paddingHorizontal: 0 },
    }),
  },
  first: { paddingTop: 0 },
}));

const Title = variance(Heading)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 1,
    fontSize: 16,
    lineHeight: 22,
    color: palette.textPrimary,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { fontSize: 14, lineHeight: 17 } }),
  },
}));

const IconButton = variance(TouchableOpacity)(() => ({ root: { justifyContent: "center", marginLeft: 6 } }));
