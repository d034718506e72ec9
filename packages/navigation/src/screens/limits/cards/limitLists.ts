import type { WalletLimit } from "api";
import { createContext, useContext } from "react";
import { useWay } from "../../../way";

interface LimitLists {
  refresh(): unknown;
  getLimit(id: string): WalletLimit | undefined;
}

/** The lists beside the right card of the wide page. */
export const LimitLists = createContext<LimitLists>({ refresh() {}, getLimit: () => undefined });

/** Leads to the limits of the wallet, if it is known. */
export function useShowWallet() {
  const way = useWay();
  return (limit: Pick<WalletLimit, "wallet_id" | "period"> | undefined) =>
    limit
      ? way.open("ShowLimit", { walletId: limit.wallet_id, period: limit.period })
      : way.backTo("ListLimits");
}

/** The same after a change. */
export function useShowChanged() {
  const { refresh } = useContext(LimitLists);
  const showWallet = useShowWallet();
  return (limit: Parameters<typeof showWallet>[0]) => {
    void refresh();
    showWallet(limit);
  };
}
