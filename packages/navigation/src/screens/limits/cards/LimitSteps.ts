import type { WalletLimit } from "api";
import type { OpenLimitStep } from "../steps";

/** The ways on from a step in the right card of the wide page. */
export interface LimitSteps {
  open: OpenLimitStep;
  /** Back to the first view of the card. */
  close(): void;
  /** Something has changed: the lists load again. */
  refresh(): void;
  getLimit(id: string): WalletLimit | undefined;
}

/** Shows the limits of the wallet, if it is known. */
export function showWallet(
  { open, close }: LimitSteps,
  limit: Pick<WalletLimit, "wallet_id" | "period"> | undefined,
): void {
  if (limit) {
    open("ShowLimit", { walletId: limit.wallet_id, period: limit.period });
  } else {
    close();
  }
}
