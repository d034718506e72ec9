/*
 * Provides the two faces of a redirection: a spinner with a way out, and a choice between trying
 * again and giving up. Neither knows about the task behind it; they only report presses through
 * their callbacks.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ActivityIndicator, View } from "react-native";
import { Button, ButtonVariant, SafeAreaInset, SafeAreaLayout } from "ui";

/** Shown while the app is opening a link. */
export const PendingRedirectionScreen = observer(function PendingRedirectionScreen({
  onCancel,
}: {
  onCancel: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Page insets={SafeAreaInset.BOTTOM}>
      <Middle>
        <ActivityIndicator size="large" color={palette.primary} />
      </Middle>
      <Wide variant={ButtonVariant.Danger} title={strings["redirection.giveUp"]} onPress={onCancel} />
    </Page>
  );
});

/** Lets the user try again if a link couldn't be opened. A message on top of the screen shows the reason. */
export const FailedRedirectionScreen = observer(function FailedRedirectionScreen({
  onTryAgain,
  onBackToTheApp,
}: {
  onTryAgain: () => void;
  onBackToTheApp: () => void;
}) {
  const strings = useStrings();
  return (
    <Page insets={SafeAreaInset.BOTTOM}>
      <Middle />
      <Wide variant={ButtonVariant.Primary} title={strings["redirection.tryAgain"]} onPress={onTryAgain} />
      <Wide variant={ButtonVariant.Danger} title={strings["redirection.giveUp"]} onPress={onBackToTheApp} />
    </Page>
  );
});

/**
 * `alignItems` would shrink the buttons to their content, which is why they set their own width.
 */
const Page = variance(SafeAreaLayout)(({ palette }) => ({
  root: { flex: 1, alignItems: "center", paddingHorizontal: 15, backgroundColor: palette.background },
}));

/**
 * Takes up the free height and so pushes the buttons to the bottom, even when it's empty as on the
 * failure screen.
 */
const Middle = variance(View)(() => ({ root: { flex: 1, justifyContent: "center" } }));

/**
 * Full width up to a limit: 320 minus the padding of 15 on both sides gives 290, while 390 leaves
 * 360 and is capped at 345.
 */
const Wide = variance(Button)(() => ({ root: { width: "100%", maxWidth: 345, marginBottom: 16 } }));
