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
  addable: boolean; // offered for a new wallet
  incoming: boolean; // may receive
  withdraw: boolean; // may be sent; then `currencies_out` is not empty
  change: boolean; // may be exchanged
  deposit_is_active: boolean; // may be bought by card
  is_visible_changeable: boolean; // an empty wallet may be hidden
  show_network: boolean; // show the network even when there is only one
  default_network: string; // a `network` of both lists below
  default_purchase_network: string; // a `network` of `currencies_in`
  min_withdrawal_amount: DecimalText;
  min_free_withdrawal_amount: DecimalText | null; // null = no free withdrawal; "0" = always free
  currencies_in: NetworkEntry[]; // deposit networks
  currencies_out: NetworkEntry[]; // withdrawal networks
}
export interface NetworkEntry {
  network: string; // "ethereum:main"; same text in addresses, transactions and BlockchainNetwork
  currency: string; // code of the coin on that network; with `network` the key of the entry
  name: string; // "Ethereum", shown
  contract_type?: string; // "ERC-20", shown in brackets
  allow_comment: boolean; // the comment goes into the blockchain (memo, tag)
  address_types: string[]; // more than one: the user chooses
  default_type?: string;
}
export interface Rate {
  from: string;
  to: string;
  rate: DecimalText;
  last_updated: IsoTime;
} // price of one `from` in `to`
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
