/*
 * Builds the handlers for the buttons of a payment's result, one set per layout with the same
 * three names, so that both layouts can feed the same view.
 */
import { CommonActions } from "@react-navigation/native";
import { hasRouteInHistory, navigateToTab, ROOT } from "core";
import type { PhoneScreenProps, WidePageProps } from "../screenProps";
import { closeScreen, goBackOrHome, goToSmallHomeStackTab } from "../stackActions";

type Result = "NotifyAboutSuccessfulExchange" | "NotifyAboutSuccessfulSending";

/** The ways on from the result of a payment, on the phone. */
export function getPhoneResultWays(screen: PhoneScreenProps<Result>) {
  const { navigation } = screen;
  return {
    // Pop to the root screen if the history contains it. Otherwise there is nothing to pop to, so
    // open the wallet list through its tab.
    onSubmit: () =>
      hasRouteInHistory(navigation.getState(), ROOT as never)
        ? navigation.popTo(ROOT)
        : goToSmallHomeStackTab("ListWallets", navigation),
    onBuyCrypto: () => navigateToTab(navigation, "PromptCryptoToReceive", { activeTab: "buy" }),
    onBack: () => closeScreen(screen),
  };
}

/** The same in the wide layout. */
export function getWideResultWays({ navigation }: WidePageProps<Result>) {
  return {
    // Replace the whole history, so that going back from the wallet list doesn't lead to the
    // result again.
    onSubmit: () => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "ListWallets" }] })),
    onBuyCrypto: () => navigation.navigate("PromptCryptoToReceive", { activeTab: "buy" }),
    onBack: () => goBackOrHome(navigation),
  };
}
