import { readSetupKey } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect } from "react";
import { useAppNavigation, useCloseWhenCovered } from "../../../appNavigation";

/**
 * Closes the current step of the two-factor setup when another screen covers it, or when the user returns to the app
 * after the setup key has expired. Use this if the route contains the key.
 */
export function useCloseWhenSetupKeyExpires(): void {
  const { appWindowState, jsonSecureKeyValueStore, time } = useRoot();
  const appNavigation = useAppNavigation();
  useCloseWhenCovered();
  useEffect(() => {
    let hasLeft = false;
    const stop = reaction(
      () => appWindowState.isActive,
      async (isBack) => {
        const key = isBack ? await readSetupKey(jsonSecureKeyValueStore, time.now()) : undefined;
        if (key?.success && !key.right && !hasLeft) {
          appNavigation.closeStep();
        }
      },
    );
    return () => {
      hasLeft = true;
      stop();
    };
  }, [appWindowState, jsonSecureKeyValueStore, time, appNavigation]);
}
