import { useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";
import { useNearestRouteNavigation } from "./useNearestRouteNavigation";

/**
 * Returns a function to call after a provider has been set up. It shows a message, and then returns to the payment that
 * required two-factor authentication, or opens the two-factor settings.
 */
export function useFinishTwoFaSetup(): () => void {
  const { flashMessage } = useRoot();
  const appNavigation = useAppNavigation();
  const returnToNearestRoute = useNearestRouteNavigation();
  return () => {
    flashMessage.showMessage({
      title: "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage",
      variant: "success",
    });
    if (!returnToNearestRoute()) {
      appNavigation.backTo("ShowTwoFaSettings");
    }
  };
}
