import { device } from "common";
import { useRoot } from "core";
import { useLayoutEffect } from "react";
import { createTabState } from "../way";

/**
 * The back button of a tablet: through modals and pages, from a page that a link or notification opened alone to the
 * wallets, and from there out of the app, if the user says so.
 */
export function useHandleBack(): void {
  const { appStateHelper, largeNavigationContainerBinding } = useRoot();
  // Before the screens, which are asked first.
  useLayoutEffect(
    () =>
      device.onHardwareBack(() => {
        if (!appStateHelper.isReadyToShowUserInterface) {
          return false;
        }
        const { ref } = largeNavigationContainerBinding;
        if (!ref?.isReady()) {
          // Its screens are still to come, after a turn of the device.
          return true;
        }
        if (ref.canGoBack()) {
          ref.goBack();
        } else if (ref.getCurrentRoute()?.name === "ListWallets") {
          ref.navigate("PromptCloseApp");
        } else {
          ref.resetRoot(createTabState("ListWallets"));
        }
        return true;
      }),
    [appStateHelper, largeNavigationContainerBinding],
  );
}
