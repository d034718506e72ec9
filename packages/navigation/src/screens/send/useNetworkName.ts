import { findNetworkEntry, formatCurrencyShortDescription, useRoot } from "core";

interface Destination {
  currency?: string;
  addressNetwork?: string;
  addressCurrency?: string;
}

/** The network by which money is sent, as far as it is known. For observing views. */
export function useNetworkName({ currency, ...address }: Destination): string | undefined {
  const crypto = useRoot().currencyStore.getCryptoCurrency(currency);
  const entry = findNetworkEntry(crypto, "out", address);
  return entry && formatCurrencyShortDescription(entry.name, entry.contract_type);
}
