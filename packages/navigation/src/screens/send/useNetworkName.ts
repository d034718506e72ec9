import { findNetworkEntry, formatCurrencyShortDescription, useRoot } from "core";

interface Destination {
  currency?: string;
  addressNetwork?: string;
  addressCurrency?: string;
}

/**
 * Returns the name of the network that money is sent on, or `undefined` if it is unknown. Only use this in observer
 * components.
 */
export function useNetworkName({ currency, ...address }: Destination): string | undefined {
  const crypto = useRoot().currencyStore.getCryptoCurrency(currency);
  const entry = findNetworkEntry(crypto, "out", address);
  return entry && formatCurrencyShortDescription(entry.name, entry.contract_type);
}
