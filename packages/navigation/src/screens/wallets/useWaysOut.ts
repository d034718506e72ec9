import { type NavigationProp, useNavigation } from "@react-navigation/native";
import type { CurrencyListItemData, ScreenName } from "core";
import { useMemo } from "react";
import { type PhoneParams, useCanOpen } from "../../way";

/** Where the wallets lead, in either layout. What would lead to a screen that does not exist is missing. */
export function useWaysOut() {
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const canOpen = useCanOpen();
  return useMemo(() => {
    const to = <F>(name: ScreenName, open: F) => (canOpen(name) ? open : undefined);
    const toReceive = (activeTab: "buy" | "receive") =>
      to("PromptCryptoToReceive", () =>
        navigation.navigate("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true }),
      );
    return {
      onWalletSelect: to("ShowWallet", ({ id, cryptoCurrencyCode }: CurrencyListItemData) =>
        navigation.navigate("ShowWallet", { walletId: id, currencyCode: cryptoCurrencyCode }),
      ),
      onCurrencyAdd: to("PromptNewWallet", () => navigation.navigate("PromptNewWallet")),
      onBuyCrypto: toReceive("buy"),
      onReceivePress: toReceive("receive"),
      onExchange: to("PromptSourceCryptoToExchange", () =>
        navigation.navigate("PromptSourceCryptoToExchange"),
      ),
      onLastTransactionPress: to("ListHistory", () => navigation.navigate("ListHistory")),
      onFilterPress: to("ListWalletOptions", () => navigation.navigate("ListWalletOptions")),
    };
  }, [navigation, canOpen]);
}
