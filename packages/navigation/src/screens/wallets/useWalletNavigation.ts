import type { CurrencyListItemData } from "core";
import { useMemo } from "react";
import { useAppNavigation } from "../../appNavigation";

/** Where the wallets lead, in either layout. */
export function useWalletNavigation() {
  const way = useAppNavigation();
  return useMemo(() => {
    const openReceive = (activeTab: "buy" | "receive") =>
      way.open("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true });
    return {
      onWalletSelect: ({ id, cryptoCurrencyCode }: CurrencyListItemData) =>
        way.open("ShowWallet", { walletId: id, currencyCode: cryptoCurrencyCode }),
      onCurrencyAdd: () => way.open("PromptNewWallet"),
      onBuyCrypto: () => openReceive("buy"),
      onReceivePress: () => openReceive("receive"),
      onExchange: () => way.open("PromptSourceCryptoToExchange"),
      onLastTransactionPress: () => way.open("ListHistory"),
      onFilterPress: () => way.open("ListWalletOptions"),
    };
  }, [way]);
}
