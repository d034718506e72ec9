import type { DecimalText, Id, PlainUtcTime } from "./values";

export interface WalletLimit {
  id: Id;
  wallet_id: Id;
  currency: string; // code of the wallet's currency
  period: "daily" | "monthly";
  status: "active" | "waiting_for_activation" | "inactive" | "deleted";
  limit: DecimalText; // the most that may leave the wallet in one period
  accrued: DecimalText; // what left it so far; "0" on waiting records
  activated_at: PlainUtcTime; // active: past; waiting: when it takes effect
  deactivated_at: PlainUtcTime | null; // active record that a waiting one will replace
  deleted_at: PlainUtcTime | null; // active record whose removal is pending
}
