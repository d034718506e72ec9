/*
 * Maps what the user does in the wallets to screens and their parameters. The handlers are
 * memoized, so they keep their identity until the navigation object changes, and children that
 * receive them needn't redraw.
 */
import type { CurrencyListItemData } from "core";
import { useMemo } from "react";
import { useAppNavigation } from "../../appNavigation";

/** Handlers that open other screens from the wallets, in both layouts. */
export function useWalletNavigation() {
  const appNavigation = useAppNavigation();
  return useMemo(() => {
    // Buying and receiving share one screen and differ only in the tab that is open at first.
    const openReceive = (activeTab: "buy" | "receive") =>
      appNavigation.open("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true });
    return {
      onWalletSelect: ({ id, cryptoCurrencyCode }: CurrencyListItemData) =>
        appNavigation.open("ShowWallet", { walletId: id, currencyCode: cryptoCurrencyCode }),
      onCurrencyAdd: () => appNavigation.open("PromptNewWallet"),
      onBuyCrypto: () => openReceive("buy"),
      onReceivePress: () => openReceive("receive"),
      onExchange: () => appNavigation.open("PromptSourceCryptoToExchange"),
      onLastTransactionPress: () => appNavigation.open("ListHistory"),
      onFilterPress: () => appNavigation.open("ListWalletOptions"),
    };
  }, [appNavigation]);
}
