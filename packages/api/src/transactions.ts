import type { DecimalText, Id, IsoTime } from "./values";

export type TransactionType =
  "exchange" | "withdraw" | "rollback" | "incoming" | "referral_incoming" | "promo_incoming" | "refund";
export type WithdrawalStatus =
  "created" | "confirmed" | "pending" | "completed" | "canceled" | "error" | "rejected";

export interface Transaction {
  id: Id;
  created_at: IsoTime;
  /** The app shows "refund" as an incoming transaction. */
  type: TransactionType;
  /** Only withdrawals have a `withdraw`. */
  info: { withdraw?: { status: WithdrawalStatus } };
  front_info: FrontInfo;
  comment?: string;
  /** `null` if the money came from outside this account. */
  from_wallet_id: Id | null;
  from_currency: string;
  /** Everything that left the wallet, including the fee. */
  from_amount: DecimalText;
  to_wallet_id: Id | null;
  /** Set even if `to_wallet_id` is `null`. */
  to_currency: string;
  /** The amount that arrived. */
  to_amount: DecimalText;
}

/** What the details screen shows about the transaction. The history also uses `frontType`. */
export interface FrontInfo {
  /** Shown instead of the transaction's own `type`. If this is "withdraw", the details show a negative amount. */
  frontType?: TransactionType;
  /**
   * The first part of the network's name, such as "ethereum" in "ethereum:main". If this is "internal", the details
   * screen has no link to a blockchain explorer.
   */
  service?: string;
  /**
   * The second part of the network's name, such as "main" in "ethereum:main". If `service` is missing, this is the
   * whole name. The details screen only shows the network if the currency has a `NetworkEntry` for it.
   */
  network?: string;
  txId?: string;
  fromAddress?: string;
  toAddress?: string;
  fromCurrency?: string;
  toCurrency?: string;
  /** The currency of the fees. */
  currency?: string;
  /** Can contain links such as `[name](URL)`. Links with the name "|!|" or "|?|" appear as an icon. */
  comment?: string;
  rate?: DecimalText;
  walletFee?: DecimalText;
  minerFee?: DecimalText;
  /** The app doesn't show this. */
  icon?: string;
  /** The rows of the details screen, in this order. */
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
