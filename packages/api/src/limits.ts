import type { DecimalText, Id, PlainUtcTime } from "./values";

export interface WalletLimit {
  id: Id;
  wallet_id: Id;
  currency: string;
  period: "daily" | "monthly";
  status: "active" | "waiting_for_activation" | "inactive" | "deleted";
  /** The most that may leave the wallet in one period. */
  limit: DecimalText;
  /** What has left it so far. "0" while the limit waits. */
  accrued: DecimalText;
  /** While the limit waits: when it begins to count. */
  activated_at: PlainUtcTime;
  /** When a waiting one takes its place. */
  deactivated_at: PlainUtcTime | null;
  /** When it ends, if it is to be removed. */
  deleted_at: PlainUtcTime | null;
}
