import { useIsFocused } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { InitialFocusContext, useFocusOnArrival } from "ui";
import type { ScreenWithInitialFocusProps } from "./ScreenWithInitialFocusProps";

/**
 * Wraps a screen. When the screen appears, the phone's screen reader starts at its title. If the title is in the
 * navigation bar, `HeaderWithInitialFocus` does this instead.
 */
export const ScreenWithInitialFocus = observer(function ScreenWithInitialFocus({
  hasHeader = false,
  isSignIn = false,
  children,
}: ScreenWithInitialFocusProps) {
  const { isReadyToShowUserInterface } = useRoot().appStateHelper;
  const isInReach = useIsFocused() && isReadyToShowUserInterface !== isSignIn;
  return (
    <InitialFocusContext value={useFocusOnArrival(isInReach && !hasHeader)}>{children}</InitialFocusContext>
  );
});

/** Wraps a screen's navigation bar, so that the screen reader starts at the title in it. */
export const HeaderWithInitialFocus = ScreenWithInitialFocus;
