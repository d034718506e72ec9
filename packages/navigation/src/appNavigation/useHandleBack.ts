import { device } from "common";
import { type Root, RouteKind, useRoot } from "core";
import { useLayoutEffect } from "react";
import { createTabState } from "./stackActions";

export type LayoutBinding = Root["smallNavigationContainerBinding"] | Root["largeNavigationContainerBinding"];

/**
 * Android's back button: through the screens of the layout, then out of the app if the user confirms. A phone's screen
 * that a deep link opened alone leads to the wallets first.
 */
export function useHandleBack(binding: LayoutBinding): void {
  const { appStateHelper, layoutHelperState, navigationContainerState } = useRoot();
  // A layout effect, so that the handlers of the screens are registered later and called first.
  useLayoutEffect(
    () =>
      device.onHardwareBack(() => {
        if (!appStateHelper.isReadyToShowUserInterface) {
          return false;
        }
        const { ref } = binding;
        const top = navigationContainerState.latestState?.at(-1)?.route.kind;
        // While the window switches to the other layout, its screens are not there yet.
        if (!ref?.isReady()) {
          return true;
        }
        if (ref.canGoBack()) {
          ref.goBack();
        } else if (layoutHelperState.isLarge || top === RouteKind.LIST_WALLETS_ROUTE) {
          ref.navigate("PromptCloseApp");
        } else {
          ref.resetRoot(createTabState("ListWallets"));
        }
        return true;
      }),
    [appStateHelper, binding, layoutHelperState, navigationContainerState],
  );
}
