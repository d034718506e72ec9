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
  /** Offered for a new wallet. */
  addable: boolean;
  /** May receive. */
  incoming: boolean;
  /** May be sent: `currencies_out` is not empty. */
  withdraw: boolean;
  /** May be exchanged. */
  change: boolean;
  /** May be bought by card. */
  deposit_is_active: boolean;
  /** An empty wallet may be hidden. */
  is_visible_changeable: boolean;
  /** Shows the network also where there is only one. */
  show_network: boolean;
  /** In both lists below. */
  default_network: string;
  /** In `currencies_in`. */
  default_purchase_network: string;
  min_withdrawal_amount: DecimalText;
  /** From this amount on sending is free. `null`: never. */
  min_free_withdrawal_amount: DecimalText | null;
  /** For deposits. */
  currencies_in: NetworkEntry[];
  /** For withdrawals. */
  currencies_out: NetworkEntry[];
}

export interface NetworkEntry {
  /** As "ethereum:main", also in addresses, transactions and `BlockchainNetwork`. */
  network: string;
  /** What the coin is called on that network. With `network` it is the key of the entry. */
  currency: string;
  /** As "Ethereum". */
  name: string;
  /** As "ERC-20". */
  contract_type?: string;
  /** The comment goes into the blockchain, as a memo or tag. */
  allow_comment: boolean;
  /** Where there are several the user chooses. */
  address_types: string[];
  default_type?: string;
}

/** Price of one `from` in `to`. */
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
