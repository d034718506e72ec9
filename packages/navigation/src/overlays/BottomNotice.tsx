import { createStylesHook, TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FADE_IN, useAnnounceOnMount, useIsUnderDialog } from "ui";
import { ReloadSvg } from "ui/icons";

const PADDING = 10;

interface Props {
  title: string;
  description: string;
  /** Called when the user presses the notice to load the data again. */
  onPress?: () => void;
}

/** A notice at the bottom of the window. The user can still use the screen above it. */
export const BottomNotice = observer(function BottomNotice({ title, description, onPress }: Props) {
  const { palette } = useTheme();
  const styles = useNoticeStyles();
  // The screen above the notice still leaves space at the bottom for the system's navigation bar. Let the notice cover
  // this space.
  const { bottom } = useSafeAreaInsets();
  useAnnounceOnMount(useIsUnderDialog() ? title : undefined);
  const texts = (
    <View>
      <Title>{title}</Title>
      <Description>{description}</Description>
    </View>
  );
  return (
    <Animated.View style={[styles.bar, { marginTop: -bottom, paddingBottom: PADDING + bottom }]}>
      {onPress ? (
        <Row accessibilityRole="button" onPress={onPress}>
          <ReloadSvg width={20} height={20} color={palette.primary} />
          {texts}
        </Row>
      ) : (
        texts
      )}
    </Animated.View>
  );
});

const useNoticeStyles = createStylesHook(({ palette }) =>
  css.create({
    bar: {
      paddingTop: PADDING,
      paddingHorizontal: 15,
      borderTopWidth: 1,
      borderTopColor: palette.uiSecondary,
      backgroundColor: palette.uiPrimary,
      ...FADE_IN,
    },
  }),
);

const Row = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    lineHeight: 18,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 12,
    lineHeight: 16,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));
