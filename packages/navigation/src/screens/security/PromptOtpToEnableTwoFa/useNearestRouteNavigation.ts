import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
} from "@react-navigation/native";
import { hasRouteInHistory, type ScreenName } from "core";
import { useCallback } from "react";

/** The screen that asks users to set up two-factor authentication before they send money. */
const ORIGIN: ScreenName = "PromptConfirmationToSendCrypto";

/**
 * Returns a function that takes the user back to the payment that they came from. The function returns `false` if they
 * didn't come from a payment.
 */
export function useNearestRouteNavigation(): () => boolean {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback(() => {
    const state: Partial<NavigationState> = navigation.getState();
    // In wide windows, the previous pages are in `history`. Only check the last page, because the user may have
    // abandoned an earlier payment.
    const routes = (state.history?.slice(-1) ?? state.routes ?? []) as NavigationState["routes"];
    const isKnown = hasRouteInHistory({ routes }, ORIGIN);
    if (isKnown) {
      navigation.dispatch(CommonActions.navigate(ORIGIN, undefined, { merge: true, pop: true }));
    }
    return isKnown;
  }, [navigation]);
}
