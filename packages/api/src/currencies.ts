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
  /** The user can create a wallet for it. */
  addable: boolean;
  /** The user can receive it. */
  incoming: boolean;
  /** The user can send it. `currencies_out` isn't empty then. */
  withdraw: boolean;
  /** The user can exchange it. */
  change: boolean;
  /** The user can buy it by card. */
  deposit_is_active: boolean;
  /** The user can hide its wallet while the wallet is empty. */
  is_visible_changeable: boolean;
  /** Show the network even if there is only one. */
  show_network: boolean;
  /** Is in both `currencies_in` and `currencies_out`. */
  default_network: string;
  /** Is in `currencies_in`. */
  default_purchase_network: string;
  min_withdrawal_amount: DecimalText;
  /** Sending this amount or more is free. `null` if sending is never free. */
  min_free_withdrawal_amount: DecimalText | null;
  /** Networks for receiving. */
  currencies_in: NetworkEntry[];
  /** Networks for sending. */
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
  /** The user's comment is written to the blockchain, as a memo or tag. */
  allow_comment: boolean;
  /** If there are several, the user chooses one. */
  address_types: string[];
  default_type?: string;
}

/** The price of one `from` in `to`. */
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
