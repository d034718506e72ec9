import { formatCurrencyShortDescription, useRoot } from "core";

interface Destination {
  currency?: string;
  addressNetwork?: string;
  addressCurrency?: string;
}

/** The network by which money is sent, as far as it is known. For observing views. */
export function useNetworkName({
  currency,
  addressNetwork,
  addressCurrency,
}: Destination): string | undefined {
  const crypto = useRoot().currencyStore.getCryptoCurrency(currency);
  const entry = crypto?.options.currencies_out.find(
    (one) => one.network === addressNetwork && one.currency === addressCurrency,
  );
  return entry && formatCurrencyShortDescription(entry.name, entry.contract_type);
}
