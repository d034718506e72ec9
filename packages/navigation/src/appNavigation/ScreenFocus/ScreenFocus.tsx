import { useIsFocused } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { InitialFocusContext, useFocusOnArrival } from "ui";
import type { ScreenFocusProps } from "./ScreenFocusProps";

/** Holds a screen. A phone's screen reader begins at its title when it comes, unless that stands in the bar. */
export const ScreenFocus = observer(function ScreenFocus({
  hasHeader = false,
  isSignIn = false,
  children,
}: ScreenFocusProps) {
  const { isReadyToShowUserInterface } = useRoot().appStateHelper;
  const isInReach = useIsFocused() && isReadyToShowUserInterface !== isSignIn;
  return (
    <InitialFocusContext value={useFocusOnArrival(isInReach && !hasHeader)}>{children}</InitialFocusContext>
  );
});

/** Holds the bar of a screen. */
export const HeaderFocus = ScreenFocus;
