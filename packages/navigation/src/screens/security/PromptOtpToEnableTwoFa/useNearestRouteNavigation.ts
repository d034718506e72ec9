import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
} from "@react-navigation/native";
import { hasRouteInHistory, type ScreenName } from "core";
import { useCallback } from "react";

/** The screen that sends users here who need two-factor authentication. */
const ORIGIN: ScreenName = "PromptConfirmationToSendCrypto";

/** Leads back to what the user was about to do, if he came from there. Tells whether he did. */
export function useNearestRouteNavigation(): () => boolean {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback(() => {
    const state: Partial<NavigationState> = navigation.getState();
    // In wide windows the pages before this one stand in the history. He may have given an earlier one up.
    const routes = (state.history?.slice(-1) ?? state.routes ?? []) as NavigationState["routes"];
    const isKnown = hasRouteInHistory({ routes }, ORIGIN);
    if (isKnown) {
      navigation.dispatch(CommonActions.navigate(ORIGIN, undefined, { merge: true, pop: true }));
    }
    return isKnown;
  }, [navigation]);
}
