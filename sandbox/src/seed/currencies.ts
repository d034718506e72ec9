/*
 * Holds the fixed tables of currencies, USD prices and network fees that
 * `createInitialServerConfig` copies into a server's settings. `entry` and `crypto` fill in
 * defaults, so a row states just what differs from them. The tables are linked by currency code
 * and network id, so a change to a code or id must be made in each of them. The order of fee rows
 * matters as well: `AccountBuilder.withdraw` takes the first row of a currency, which sends USDT
 * over Ethereum with a fee of 2.
 */
import type { CryptoCurrency, CryptoOptions, FiatCurrency, NetworkEntry } from "api";

/**
 * `more` is spread last, so its fields replace the defaults. USDT on Ethereum keeps
 * `allow_comment: false` and gains a `contract_type`.
 */
function entry(currency: string, network: string, name: string, more: Partial<NetworkEntry> = {}) {
  return { network, currency, name, allow_comment: false, address_types: [], ...more };
}

/**
 * `options` is spread last and wins over the defaults. This is how XMR gets an empty
 * `currencies_out` while its `currencies_in` keeps the Monero entry. Without such an override both
 * lists are the same array, and `structuredClone` preserves that sharing within a copy, so
 * changing one list in place also changes the other.
 */
function crypto(
  code: string,
  name: string,
  decimals: number,
  networks: NetworkEntry[],
  options: Partial<CryptoOptions> & Pick<CryptoOptions, "min_withdrawal_amount">,
): CryptoCurrency {
  // The first network becomes the default, so the order of `networks` matters. USDT gets
  // "ethereum:main" here and overrides the purchase default with "tron:main".
  const defaultNetwork = networks[0]?.network ?? "";
  return {
    code,
    name,
    decimals,
    options: {
      addable: true,
      incoming: true,
      withdraw: true,
      change: true,
      deposit_is_active: false,
      is_visible_changeable: true,
      show_network: false,
      default_network: defaultNetwork,
      default_purchase_network: defaultNetwork,
      min_free_withdrawal_amount: null,
      currencies_in: networks,
      currencies_out: networks,
      ...options,
    },
  };
}

/**
 * The most popular currencies come first. Each option is turned on for at least one currency, and turned off for at
 * least one other.
 */
export const CRYPTO_CURRENCIES: CryptoCurrency[] = [
  crypto(
    "BTC",
    "Bitcoin",
    8,
    [
      entry("BTC", "bitcoin:main", "Bitcoin", {
        address_types: ["SegWit", "Legacy"],
        default_type: "SegWit",
      }),
    ],
    { min_withdrawal_amount: "0.0002", min_free_withdrawal_amount: "0.01" },
  ),
  crypto("ETH", "Ethereum", 8, [entry("ETH", "ethereum:main", "Ethereum")], {
    min_withdrawal_amount: "0.002",
  }),
  crypto(
    "USDT",
    "Tether",
    6,
    [
      entry("USDT", "ethereum:main", "Ethereum", { contract_type: "ERC-20" }),
      entry("USDT", "tron:main", "Tron", { contract_type: "TRC-20" }),
      entry("USDT", "bsc:main", "BNB Smart Chain", { contract_type: "BEP-20" }),
    ],
    {
      min_withdrawal_amount: "5",
      deposit_is_active: true,
      show_network: true,
      default_purchase_network: "tron:main",
    },
  ),
  crypto("TON", "Toncoin", 8, [entry("TON", "ton:main", "TON", { allow_comment: true })], {
    min_withdrawal_amount: "0.5",
  }),
  crypto("TRX", "Tron", 6, [entry("TRX", "tron:main", "Tron")], {
    min_withdrawal_amount: "10",
    min_free_withdrawal_amount: "0",
  }),
  crypto("MATIC", "Polygon", 8, [entry("MATIC", "polygon:main", "Polygon")], {
    min_withdrawal_amount: "2",
  }),
  crypto("XMR", "Monero", 8, [entry("XMR", "monero:main", "Monero")], {
    min_withdrawal_amount: "0.02",
    withdraw: false,
    currencies_out: [],
  }),
  crypto("DOGE", "Dogecoin", 8, [entry("DOGE", "dogecoin:main", "Dogecoin")], {
    min_withdrawal_amount: "10",
    incoming: false,
  }),
  crypto("LTC", "Litecoin", 8, [entry("LTC", "litecoin:main", "Litecoin")], {
    min_withdrawal_amount: "0.02",
    addable: false,
  }),
  crypto("ZRQ", "ZRQ", 4, [entry("ZRQ", "ethereum:main", "Ethereum", { contract_type: "ERC-20" })], {
    min_withdrawal_amount: "20",
    change: false,
    is_visible_changeable: false,
  }),
];

export const FIAT_CURRENCIES: FiatCurrency[] = [
  { code: "USD", name: "US Dollar", decimals: 2 },
  { code: "EUR", name: "Euro", decimals: 2 },
  { code: "GBP", name: "British Pound", decimals: 2 },
  { code: "CHF", name: "Swiss Franc", decimals: 2 },
];

/**
 * Has a key for each crypto and fiat code above. Two prices give a cross rate: with BTC at 64000
 * and USDT at 1, 0.005 BTC is worth 320 USDT. The demo notifications quote these same amounts as
 * fixed text, so they don't follow a changed price.
 */
export const PRICES_IN_USD: Record<string, number> = {
  BTC: 64000,
  ETH: 3200,
  USDT: 1,
  TON: 5,
  TRX: 0.125,
  MATIC: 0.5,
  XMR: 160,
  DOGE: 0.125,
  LTC: 80,
  ZRQ: 0.25,
  USD: 1,
  EUR: 1.1,
  GBP: 1.25,
  CHF: 1.15,
};

/** The fee estimates, in ascending order and in units of the currency. */
export const FEES: { currency: string; network: string; fees: string[] }[] = [
  { currency: "BTC", network: "bitcoin:main", fees: ["0.00002", "0.00005", "0.0001"] },
  { currency: "ETH", network: "ethereum:main", fees: ["0.0004"] },
  { currency: "USDT", network: "ethereum:main", fees: ["2", "3"] },
  { currency: "USDT", network: "tron:main", fees: ["1"] },
  { currency: "USDT", network: "bsc:main", fees: ["0.3"] },
  { currency: "TON", network: "ton:main", fees: ["0.01"] },
  { currency: "TRX", network: "tron:main", fees: ["1"] },
  { currency: "MATIC", network: "polygon:main", fees: ["0.02"] },
  { currency: "DOGE", network: "dogecoin:main", fees: ["1"] },
  { currency: "LTC", network: "litecoin:main", fees: ["0.0005"] },
  { currency: "ZRQ", network: "ethereum:main", fees: ["4"] },
];
