import type { DecimalText, Id, PlainUtcTime } from "./values";

export interface WalletLimit {
  id: Id;
  wallet_id: Id;
  currency: string;
  period: "daily" | "monthly";
  status: "active" | "waiting_for_activation" | "inactive" | "deleted";
  /** The maximum amount that the user can send and exchange in one period, not counting fees. */
  limit: DecimalText;
  /** How much the user has sent and exchanged in this period, not counting fees. "0" until the limit is active. */
  accrued: DecimalText;
  /** When the limit takes effect, or took effect if it's already active. */
  activated_at: PlainUtcTime;
  /** When a new limit will replace this one. `null` if no new limit is pending. */
  deactivated_at: PlainUtcTime | null;
  /** When this limit will be removed. `null` unless the user has asked for that. */
  deleted_at: PlainUtcTime | null;
}
