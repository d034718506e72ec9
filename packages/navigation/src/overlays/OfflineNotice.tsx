import { createStylesHook, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { APPEARANCE } from "ui";
import { useIsLong } from "../parts";

/** Milliseconds. */
const PATIENCE = 2000;
const PADDING = 10;

/**
 * Says below every screen that nothing loads, and that the figures are not the latest ones. A connection that is back at
 * once goes unnoticed.
 */
export const OfflineNotice = observer(function OfflineNotice() {
  const { isReadyToMakeRequests, isReadyToShowUserInterface } = useRoot().appStateHelper;
  return isReadyToShowUserInterface && !isReadyToMakeRequests ? <Notice /> : null;
});

const Notice = observer(function Notice() {
  const strings = useStrings();
  const styles = useNoticeStyles();
  // The screens keep clear of the device's lower edge, also while they end above it.
  const { bottom } = useSafeAreaInsets();
  return useIsLong(PATIENCE) ? (
    <Animated.View
      style={[styles.bar, { marginTop: -bottom, paddingBottom: PADDING + bottom }]}
      role="status"
    >
      <Title>{strings["Error.no.internet.title"]}</Title>
      <Description>{strings["Error.no.internet.description"]}</Description>
    </Animated.View>
  ) : null;
});

const useNoticeStyles = createStylesHook(({ palette }) =>
  css.create({
    bar: {
      paddingTop: PADDING,
      paddingHorizontal: 15,
      borderTopWidth: 1,
      borderTopColor: palette.uiSecondary,
      backgroundColor: palette.uiPrimary,
      ...APPEARANCE,
    },
  }),
);

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    lineHeight: 18,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Description = variance(Text)(({ palette }) => ({
  root: { fontSize: 12, lineHeight: 16, textAlign: "center", color: palette.textAdditional1 },
}));
