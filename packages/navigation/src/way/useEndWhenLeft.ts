import { APP_WINDOW_BACKGROUND } from "common";
import { useRoot } from "core";
import { when } from "mobx";
import { useEffect } from "react";
import { useWay } from "./useWay";

/**
 * For a step that nobody may find open: whoever picks the phone up later may be somebody else. Who gets a code from
 * another app comes back to it, unless a screen of the sign-in has covered it meanwhile.
 */
export function useEndWhenLeft({ isCodeNeeded = false } = {}): void {
  const { appStateHelper, appWindowState } = useRoot();
  const way = useWay();
  useEffect(
    () =>
      when(
        () =>
          isCodeNeeded
            ? !appStateHelper.isReadyToShowUserInterface
            : appWindowState.status === APP_WINDOW_BACKGROUND,
        way.end,
      ),
    [appStateHelper, appWindowState, isCodeNeeded, way],
  );
}
