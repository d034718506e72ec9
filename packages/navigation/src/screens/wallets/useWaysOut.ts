/*
 * Builds the handlers that lead from the wallets to other screens, leaving out those whose screen
 * can't be opened. They are rebuilt when `way` or `canOpen` changes.
 */
import type { CurrencyListItemData, ScreenName } from "core";
import { useMemo } from "react";
import { useCanOpen, useWay } from "../../way";

/** Where the wallets lead, in either layout. What would lead to a screen that does not exist is missing. */
export function useWaysOut() {
  const way = useWay();
  const canOpen = useCanOpen();
  return useMemo(() => {
    // Checks the screen when the handlers are built, not when one is pressed. If
    // `canOpen("ListHistory")` is false, `onLastTransactionPress` is undefined, so callers must
    // cope with a missing handler. `F` keeps the handler's parameter types.
    const to = <F>(name: ScreenName, open: F) => (canOpen(name) ? open : undefined);
    const toReceive = (activeTab: "buy" | "receive") =>
      to("PromptCryptoToReceive", () =>
        way.open("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true }),
      );
    return {
      onWalletSelect: to("ShowWallet", ({ id, cryptoCurrencyCode }: CurrencyListItemData) =>
        way.open("ShowWallet", { walletId: id, currencyCode: cryptoCurrencyCode }),
      ),
      onCurrencyAdd: to("PromptNewWallet", () => way.open("PromptNewWallet")),
      onBuyCrypto: toReceive("buy"),
      onReceivePress: toReceive("receive"),
      onExchange: to("PromptSourceCryptoToExchange", () => way.open("PromptSourceCryptoToExchange")),
      onLastTransactionPress: to("ListHistory", () => way.open("ListHistory")),
      onFilterPress: to("ListWalletOptions", () => way.open("ListWalletOptions")),
    };
  }, [way, canOpen]);
}
