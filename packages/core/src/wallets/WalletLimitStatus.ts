/*
 * Names the statuses of a limit, and the compiler rejects any that the API's type lacks.
 */
import type { WalletLimit } from "api";

export const WalletLimitStatus = {
  Active: "active",
  WaitingForActivation: "waiting_for_activation",
  Inactive: "inactive",
  Deleted: "deleted",
} as const satisfies Record<string, WalletLimit["status"]>;
export type WalletLimitStatus = WalletLimit["status"];
