import type { DecimalText, IsoTime } from "./values";

export interface FiatCurrency {
  code: string;
  name: string;
  decimals?: number;
}

export interface CryptoCurrency {
  code: string;
  name: string;
  decimals?: number;
  options: CryptoOptions;
}

export interface CryptoOptions {
  /** Whether the app lists this currency when the user adds a wallet or receives money. */
  addable: boolean;
  /** Whether the user can receive this currency. */
  incoming: boolean;
  /** Whether the user can send this currency. If so, `currencies_out` isn't empty. */
  withdraw: boolean;
  /** Whether the user can exchange this currency. */
  change: boolean;
  /** Whether the user can buy this currency by bank card. */
  deposit_is_active: boolean;
  /** Whether the user can hide the wallet of this currency while it's empty. */
  is_visible_changeable: boolean;
  /**
   * Whether to show the network even if this currency has only one. If so, the app also warns the user that money sent
   * on another network is lost.
   */
  show_network: boolean;
  /**
   * The network that is selected by default. One of the networks in `currencies_in` and, if the user can send this
   * currency, also in `currencies_out`.
   */
  default_network: string;
  /** The network that is selected by default when the user buys this currency. One of those in `currencies_in`. */
  default_purchase_network: string;
  min_withdrawal_amount: DecimalText;
  /** The smallest amount that the user can send without a fee. `null` if sending is never free. */
  min_free_withdrawal_amount: DecimalText | null;
  /** The networks on which the user can receive this currency. */
  currencies_in: NetworkEntry[];
  /** The networks on which the user can send this currency. */
  currencies_out: NetworkEntry[];
}

export interface NetworkEntry {
  /** Such as "ethereum:main". Addresses, transactions and `BlockchainNetwork` use the same names. */
  network: string;
  /** The code of the coin on this network. Together with `network`, it identifies the entry. */
  currency: string;
  /** Such as "Ethereum". */
  name: string;
  /** Such as "ERC-20". */
  contract_type?: string;
  /** Whether the user can add a comment to a payment. The comment is written to the blockchain, as a memo or tag. */
  allow_comment: boolean;
  /** The address formats of this network. If there are several, the user chooses one when creating an address. */
  address_types: string[];
  default_type?: string;
}

/** The price of one unit of the currency `from`, in the currency `to`. */
export interface Rate {
  from: string;
  to: string;
  rate: DecimalText;
  last_updated: IsoTime;
}

export interface RatePoint {
  rate: DecimalText;
  timestamp: IsoTime;
}

export const RateHistoryPeriod = {
  Day: "day",
  Week: "week",
  Month: "month",
  Year: "year",
  All: "all",
} as const;

export type RateHistoryPeriod = (typeof RateHistoryPeriod)[keyof typeof RateHistoryPeriod];
