import { useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";
import { useNearestRouteNavigation } from "./useNearestRouteNavigation";

/** Tells the user that a provider is there, and leads him on to what he needed it for. */
export function useFinishEnabling(): () => void {
  const { flashMessage } = useRoot();
  const way = useAppNavigation();
  const returnToNearestRoute = useNearestRouteNavigation();
  return () => {
    flashMessage.showMessage({
      title: "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage",
      variant: "success",
    });
    if (!returnToNearestRoute()) {
      way.backTo("ShowTwoFaSettings");
    }
  };
}
