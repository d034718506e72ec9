import type { CurrencyListItemData } from "core";
import { useMemo } from "react";
import { useAppNavigation } from "../../appNavigation";

/** Handlers that open other screens from the wallets, in both layouts. */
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
