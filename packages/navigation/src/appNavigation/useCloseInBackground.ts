import { useRoot } from "core";
import { when } from "mobx";
import { useEffect } from "react";
import { useAppNavigation } from "./useAppNavigation";

/**
 * Ends a step that nobody may find open as soon as its user leaves the app: whoever picks the phone up later may be
 * somebody else. With `mayReturn` the user can get a code from another app, and the step ends when the sign-in covers it.
 */
export function useCloseInBackground({ mayReturn = false } = {}): void {
  const { appStateHelper, appWindowState } = useRoot();
  const way = useAppNavigation();
  useEffect(
    () =>
      when(
        () => (mayReturn ? !appStateHelper.isReadyToShowUserInterface : appWindowState.isInBackground),
        way.end,
      ),
    [appStateHelper, appWindowState, mayReturn, way],
  );
}
