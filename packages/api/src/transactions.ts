import type { DecimalText, Id, IsoTime } from "./values";

export type TransactionType =
  "exchange" | "withdraw" | "rollback" | "incoming" | "referral_incoming" | "promo_incoming" | "refund";
export type WithdrawalStatus =
  "created" | "confirmed" | "pending" | "completed" | "canceled" | "error" | "rejected";
export interface Transaction {
  id: Id;
  created_at: IsoTime;
  type: TransactionType; // "refund" shows as incoming
  info: { withdraw?: { status: WithdrawalStatus } }; // `withdraw` for type "withdraw" only
  front_info: FrontInfo;
  comment?: string;
  from_wallet_id: Id | null; // null = outside this account
  from_currency: string;
  from_amount: DecimalText; // positive; all that left the wallet, fee included
  to_wallet_id: Id | null;
  to_currency: string; // ALWAYS set, also for withdrawals: the details screen waits for this currency
  to_amount: DecimalText; // positive; what arrived
}
export interface FrontInfo {
  // display data; all optional
  frontType?: TransactionType; // replaces `type` for the kind shown; "withdraw" turns the amount negative in the details
  service?: string; // shown network text = service + ":" + network; "internal" hides the explorer link
  network?: string; // alone it must equal `network` of the currency's entry and `wallet_network`
  txId?: string;
  fromAddress?: string;
  toAddress?: string;
  fromCurrency?: string; // giving side
  toCurrency?: string; // receiving side
  currency?: string; // code printed after the fees
  comment?: string; // may hold links: [name](address); names "|!|" and "|?|" draw an icon
  rate?: DecimalText;
  walletFee?: DecimalText;
  minerFee?: DecimalText;
  icon?: string; // not shown
  showFields?: FrontField[]; // rows of the details screen, in order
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
