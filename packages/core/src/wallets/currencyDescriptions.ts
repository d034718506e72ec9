/*
 * Reduces the crypto and fiat currencies of the API to one shape, so that views can treat both
 * alike. Fields about networks and visibility are filled only for crypto currencies and stay
 * undefined for fiat ones.
 */
import type { CryptoCurrency, FiatCurrency, NetworkEntry } from "api";

/** The properties of a currency that views need. */
export interface CurrencyDescription {
  code: string;
  name: string;
  fractionDigits?: number;
  canChange?: boolean;
  showNetwork?: boolean;
  /**
   * Entries for receiving; outNetworks has those for sending. Both are the arrays of the API
   * object itself, not copies, so changing them would change the currency too.
   */
  networks?: NetworkEntry[];
  outNetworks?: NetworkEntry[];
}

export function toCurrencyDescriptionFromCrypto({
  code,
  name,
  decimals = 0,
  options,
}: CryptoCurrency): CurrencyDescription {
  return {
    code,
    name,
    fractionDigits: decimals,
    canChange: options.is_visible_changeable,
    showNetwork: options.show_network,
    networks: options.currencies_in,
    outNetworks: options.currencies_out,
  };
}

export function toCurrencyDescriptionFromFiat({ code, name, decimals }: FiatCurrency): CurrencyDescription {
  return { code, name, fractionDigits: decimals };
}

/** Placeholders for the wallet groups in the history filter, which have no real data yet. */
export const MOCK_BITCOIN_CURRENCY: CurrencyDescription = { name: "Bitcoin", code: "BTC", fractionDigits: 8 };
export const MOCK_USD_CURRENCY: CurrencyDescription = { name: "US Dollar", code: "USD", fractionDigits: 2 };
export const MOCK_MONERO_CURRENCY: CurrencyDescription = { name: "Monero", code: "XMR", fractionDigits: 8 };
/**
 * Contains just these two currencies, and none of the three constants above.
 */
export const MOCK_ALL_CURRENCY: readonly CurrencyDescription[] = [
  { name: "Euro", code: "EUR", fractionDigits: 2 },
  { name: "Russian Ruble", code: "RUB", fractionDigits: 2 },
];
