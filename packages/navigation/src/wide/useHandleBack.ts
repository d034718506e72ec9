import { device } from "common";
import { useRoot } from "core";
import { useLayoutEffect } from "react";

/** The back button of a tablet: through modals and pages, and from the first one out of the app, if the user says so. */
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
        } else {
          ref.navigate("PromptCloseApp");
        }
        return true;
      }),
    [appStateHelper, largeNavigationContainerBinding],
  );
}
