import type { WalletLimit } from "api";
import { createContext, useContext } from "react";
import { useAppNavigation } from "../../appNavigation";

type WalletAndPeriod = Pick<WalletLimit, "wallet_id" | "period">;

interface LimitLists {
  refresh(): unknown;
  getLimit(id: string): WalletLimit | undefined;
}

/**
 * The lists of wallets that the wide layout shows next to a wallet's limits. `undefined` on the phone, where the lists
 * have their own screen.
 */
export const LimitLists = createContext<LimitLists | undefined>(undefined);

/**
 * Returns functions that leave a form or prompt. In the wide layout, they open the limits of the wallet that the given
 * limit belongs to. On the phone, or without a limit, they return to the lists of wallets.
 */
export function useLimitNavigation() {
  const appNavigation = useAppNavigation();
  const lists = useContext(LimitLists);
  const leave = (limit?: WalletAndPeriod) =>
    lists && limit
      ? appNavigation.open("ShowLimit", { walletId: limit.wallet_id, period: limit.period })
      : appNavigation.backTo("ListLimits");
  return {
    /** `undefined` on the phone. */
    lists,
    leave,
    leaveAfterChange(limit?: WalletAndPeriod) {
      void lists?.refresh();
      leave(limit);
    },
  };
}
