/*
 * Shows a waiting animation and a title in the middle of a card, with the log button and, later, a
 * cancel button at the bottom. The caller decides whether cancelling is possible by passing or
 * omitting the handler, and this screen decides when to offer it. The button therefore needs both
 * the elapsed delay and a handler.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  CenteredCardLayout,
  Heading,
  SafeAreaInset,
  SafeAreaLayout,
  useHasTakenLong,
} from "ui";
import { PendingRequestLoader } from "./PendingRequestLoader";

/** Milliseconds until the cancel button appears. If it appeared earlier, users might press it by accident. */
const CANCEL_BUTTON_DELAY = 5000;

interface Props {
  title: string;
  appVersion: string;
  /**
   * Only starts or pauses the animation. The title and the buttons are rendered either way.
   */
  isReadyToShown: boolean;
  /**
   * Without it, there is no cancel button, however long the wait. If it is first passed after the
   * delay, the button appears at once.
   */
  onCancel?: () => void;
  LogButton: ComponentType;
}

export const PendingRequestScreen = observer(function PendingRequestScreen({
  title,
  appVersion,
  isReadyToShown,
  onCancel,
  LogButton,
}: Props) {
  const strings = useStrings();
  const isLong = useHasTakenLong(CANCEL_BUTTON_DELAY);
  // The polite live region lets Android's screen reader announce a changed title, for example when
  // waiting turns into signing out, without interrupting current speech.
  return (
    <CenteredCardLayout appVersion={appVersion} hideBackButton>
      <Page insets={SafeAreaInset.BOTTOM}>
        <Middle>
          <PendingRequestLoader isReadyToShown={isReadyToShown} />
          <Title accessibilityLiveRegion="polite">{title}</Title>
        </Middle>
        <Buttons>
          <LogButton />
          {isLong && onCancel && (
            <Button
              variant={ButtonVariant.PrimaryLight}
              color={ButtonColor.Secondary}
              title={strings["waitingAuthScreen.cancelButton"]}
              onPress={onCancel}
            />
          )}
        </Buttons>
      </Page>
    </CenteredCardLayout>
  );
});

const Page = variance(SafeAreaLayout)(() => ({ root: { flex: 1 } }));

/**
 * Takes all the height that the buttons leave, which keeps the loader and the title centred above
 * them.
 */
const Middle = variance(View)(() => ({
  root: { flex: 1, gap: 40, alignItems: "center", justifyContent: "center", padding: 15 },
}));

const Title = variance(Heading)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("600"),
    fontSize: 18,
    textAlign: "center",
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { fontSize: 24 } }),
  },
}));

const Buttons = variance(View)(({ mediaQuery }) => ({
  root: {
    // Reserve space for the cancel button, so that nothing moves when it appears.
    minHeight: 80,
    gap: 10,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 345 } }),
  },
}));
