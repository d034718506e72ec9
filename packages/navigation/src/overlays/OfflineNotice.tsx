import { createStylesHook, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FADE_IN, useAnnounceOnMount, useHasTakenLong, useIsUnderDialog } from "ui";

/** Milliseconds without a connection before the notice appears. */
const MAX_WAIT = 2000;
const PADDING = 10;

/**
 * Tells the user that the connection is lost and the app is reconnecting. In the meantime, the screens may show
 * outdated figures. If the app gives up, an error screen with a button to try again replaces the notice.
 */
export const OfflineNotice = observer(function OfflineNotice() {
  const { isReadyToMakeRequests, isReadyToShowUserInterface } = useRoot().appStateHelper;
  return useHasTakenLong(MAX_WAIT, isReadyToShowUserInterface && !isReadyToMakeRequests) ? <Notice /> : null;
});

/** A notice at the bottom of the window. The user can still use the screen above it. */
const Notice = observer(function Notice() {
  const strings = useStrings();
  const styles = useNoticeStyles();
  // The screen above the notice still leaves space at the bottom for the system's navigation bar. Let the notice cover
  // this space.
  const { bottom } = useSafeAreaInsets();
  const title = strings["Error.no.internet.title"];
  useAnnounceOnMount(useIsUnderDialog() ? title : undefined);
  return (
    <Animated.View style={[styles.bar, { marginTop: -bottom, paddingBottom: PADDING + bottom }]}>
      <Title>{title}</Title>
      <Description>{strings["waitingAuthScreen.pending"]}</Description>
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
