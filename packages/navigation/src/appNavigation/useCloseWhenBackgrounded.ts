import { useRoot } from "core";
import { when } from "mobx";
import { useEffect } from "react";
import { useAppNavigation } from "./useAppNavigation";

/**
 * Closes a sensitive step as soon as the user leaves the app, because someone else may pick up the phone later. Set
 * `mayReturn` if the user may need a code from another app. The step then stays open until a sign-in screen covers it.
 */
export function useCloseWhenBackgrounded({ mayReturn = false } = {}): void {
  const { appStateHelper, appWindowState } = useRoot();
  const appNavigation = useAppNavigation();
  useEffect(
    () =>
      when(
        () => (mayReturn ? !appStateHelper.isReadyToShowUserInterface : appWindowState.isInBackground),
        appNavigation.closeStep,
      ),
    [appStateHelper, appWindowState, mayReturn, appNavigation],
  );
}
