import type { DecimalText, Id, PlainUtcTime } from "./values";

export interface WalletLimit {
  id: Id;
  wallet_id: Id;
  currency: string;
  period: "daily" | "monthly";
  status: "active" | "waiting_for_activation" | "inactive" | "deleted";
  /** The most that can leave the wallet in one period. */
  limit: DecimalText;
  /** How much has left the wallet in this period. "0" while the limit waits for its activation. */
  accrued: DecimalText;
  /** When a limit that is still waiting takes effect. */
  activated_at: PlainUtcTime;
  /** When a waiting limit will replace this one. */
  deactivated_at: PlainUtcTime | null;
  /** When this limit will be removed, if the user has asked for that. */
  deleted_at: PlainUtcTime | null;
}
