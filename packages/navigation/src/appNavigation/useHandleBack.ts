import { device } from "common";
import { type Root, RouteKind, useRoot } from "core";
import { useLayoutEffect } from "react";
import { createMainScreenState } from "./stackActions";

export type LayoutBinding = Root["smallNavigationContainerBinding"] | Root["largeNavigationContainerBinding"];

/**
 * Handles Android's back button. It returns to the previous screen or, if there is none, asks whether to close the app.
 * On the phone, this takes two presses unless the wallet list is open, because the first press opens that list.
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
