import { device } from "common";
import { RouteKind, useRoot } from "core";
import { useLayoutEffect } from "react";
import { createTabState } from "../way";

/**
 * The phone's back button: through the stack and the tabs seen before, from a screen that stands alone to the
 * wallets, and from there out of the app, if the user says so.
 */
export function useHandleBack(): void {
  const { appStateHelper, navigationContainerState, smallNavigationContainerBinding } = useRoot();
  // Before the screens, which are asked first.
  useLayoutEffect(
    () =>
      device.onHardwareBack(() => {
        if (!appStateHelper.isReadyToShowUserInterface) {
          return false;
        }
        const { ref } = smallNavigationContainerBinding;
        const top = navigationContainerState.latestState?.at(-1)?.route.kind;
        if (!ref?.isReady()) {
          // Its screens are still to come, after a turn of the device.
          return true;
        }
        if (ref.canGoBack()) {
          ref.goBack();
        } else if (top === RouteKind.LIST_WALLETS_ROUTE) {
          ref.navigate("PromptCloseApp");
        } else {
          ref.resetRoot(createTabState("ListWallets"));
        }
        return true;
      }),
    [appStateHelper, navigationContainerState, smallNavigationContainerBinding],
  );
}
