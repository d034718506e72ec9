import type { WalletLimit } from "api";
import { createContext, useContext } from "react";
import { useAppNavigation } from "../../appNavigation";

interface LimitLists {
  refresh(): unknown;
  getLimit(id: string): WalletLimit | undefined;
}

/**
 * In the wide layout, gives the card with a wallet's limits access to the lists of wallets next to it. On the phone,
 * these lists are a separate screen.
 */
export const LimitLists = createContext<LimitLists | undefined>(undefined);

/**
 * Returns functions that leave a form or a prompt. In the wide layout, they open the limits of a wallet if `limit` is
 * set. In all other cases, they open the lists of wallets.
 */
export function useLimitNavigation() {
  const way = useAppNavigation();
  const lists = useContext(LimitLists);
  const showWallet = (limit?: WalletLimit) =>
    lists && limit
      ? way.open("ShowLimit", { walletId: limit.wallet_id, period: limit.period })
      : way.backTo("ListLimits");
  return {
    /** `undefined` on the phone. */
    lists,
    showWallet,
    showChanged(limit?: WalletLimit) {
      void lists?.refresh();
      showWallet(limit);
    },
  };
}
