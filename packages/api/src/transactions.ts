import type { DecimalText, Id, IsoTime } from "./values";

export type TransactionType =
  "exchange" | "withdraw" | "rollback" | "incoming" | "referral_incoming" | "promo_incoming" | "refund";
export type WithdrawalStatus =
  "created" | "confirmed" | "pending" | "completed" | "canceled" | "error" | "rejected";

export interface Transaction {
  id: Id;
  created_at: IsoTime;
  /** "refund" shows as incoming. */
  type: TransactionType;
  /** `withdraw`: of a withdrawal alone. */
  info: { withdraw?: { status: WithdrawalStatus } };
  front_info: FrontInfo;
  comment?: string;
  /** `null`: from outside this account. */
  from_wallet_id: Id | null;
  from_currency: string;
  /** All that has left the wallet, with the fee. */
  from_amount: DecimalText;
  to_wallet_id: Id | null;
  /** Of a withdrawal, too: the details wait for this currency. */
  to_currency: string;
  /** What has arrived. */
  to_amount: DecimalText;
}

/** What the app shows in place of what it could tell by itself. */
export interface FrontInfo {
  /** Shows in place of `type`. "withdraw" makes the amount negative in the details. */
  frontType?: TransactionType;
  /** Stands before the network, with a colon. "internal" has no link to an explorer. */
  service?: string;
  /** Without a service: the `network` of the currency's entry. */
  network?: string;
  txId?: string;
  fromAddress?: string;
  toAddress?: string;
  fromCurrency?: string;
  toCurrency?: string;
  /** Of the fees. */
  currency?: string;
  /** May hold links: `[name](address)`. The names "|!|" and "|?|" draw an icon. */
  comment?: string;
  rate?: DecimalText;
  walletFee?: DecimalText;
  minerFee?: DecimalText;
  /** Not shown. */
  icon?: string;
  /** The rows of the details, in their order. */
  showFields?: FrontField[];
}

export type FrontField =
  | "fromAddress"
  | "txId"
  | "comment"
  | "network"
  | "toCurrency"
  | "fromCurrency"
  | "walletFee"
  | "minerFee"
  | "rate"
  | "currency"
  | "toAddress";
