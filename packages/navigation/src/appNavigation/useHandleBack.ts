import { device } from "common";
import { type Root, RouteKind, useRoot } from "core";
import { useLayoutEffect } from "react";
import { createMainScreenState } from "./stackActions";

export type LayoutBinding = Root["smallNavigationContainerBinding"] | Root["largeNavigationContainerBinding"];

/**
 * Handles Android's back button, which returns to the previous screen. If there is none, the app asks the user whether
 * to close it. On the phone, the button opens the wallet list first, unless that list is already open.
 */
export function useHandleBack(binding: LayoutBinding): void {
  const { appStateHelper, layoutHelperState, navigationContainerState } = useRoot();
  // Use a layout effect, so that this handler is registered before those of the screens. The handler that was
  // registered last is called first.
  useLayoutEffect(
    () =>
      device.listenToBackButton(() => {
        if (!appStateHelper.isReadyToShowUserInterface) {
          return false;
        }
        const { ref } = binding;
        const top = navigationContainerState.latestState?.at(-1)?.route.kind;
        // Ignore the button while the layout changes, because the screens of the new layout aren't mounted yet.
        if (!ref?.isReady()) {
          return true;
        }
        if (ref.canGoBack()) {
          ref.goBack();
        } else if (layoutHelperState.isLarge || top === RouteKind.LIST_WALLETS_ROUTE) {
          ref.navigate("PromptCloseApp");
        } else {
          ref.resetRoot(createMainScreenState("ListWallets"));
        }
        return true;
      }),
    [appStateHelper, binding, layoutHelperState, navigationContainerState],
  );
}
