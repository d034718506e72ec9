import type { CryptoCurrency, NetworkEntry, WalletAddress } from "api";

export type TransferDirection = "in" | "out";

export function isFreeWithdrawalAvailable({ options }: CryptoCurrency): boolean {
  return (options.min_free_withdrawal_amount ?? undefined) !== undefined;
}

export function isNetworkChangePossible(currency: CryptoCurrency, direction: TransferDirection): boolean {
  return getEntries(currency, direction).length > 1;
}

export function isNetworkShown(currency: CryptoCurrency, direction: TransferDirection): boolean {
  return currency.options.show_network || isNetworkChangePossible(currency, direction);
}

/** Returns the entry of the network that is selected when a screen opens. */
export function getDefaultInOutCurrency(
  currency: CryptoCurrency,
  direction: TransferDirection,
): NetworkEntry | undefined {
  return findEntryOrFirst(getEntries(currency, direction), currency.options.default_network);
}

/**
 * Returns the entry for the network in a payment link, or `undefined` if the currency can't be sent on that network.
 * Without a network, returns the default entry.
 */
export function findWithdrawalNetwork(currency: CryptoCurrency, network?: string): NetworkEntry | undefined {
  return network === undefined
    ? getDefaultInOutCurrency(currency, "out")
    : currency.options.currencies_out.find((entry) => entry.network === network);
}

export function getDefaultBuyCurrency({ options }: CryptoCurrency): NetworkEntry | undefined {
  return findEntryOrFirst(options.currencies_in, options.default_purchase_network);
}

interface AddressParams {
  addressNetwork: string;
  addressCurrency: string;
}

/** Returns the route parameters that identify the entry. */
export function getDefaultAddressParams({ network, currency }: NetworkEntry): AddressParams {
  return { addressNetwork: network, addressCurrency: currency };
}

/** Returns the entry with this network and currency. */
export function findNetworkEntry(
  currency: CryptoCurrency | undefined,
  direction: TransferDirection,
  { addressNetwork, addressCurrency }: Partial<AddressParams>,
): NetworkEntry | undefined {
  return (
    currency &&
    getEntries(currency, direction).find(
      (entry) => entry.network === addressNetwork && entry.currency === addressCurrency,
    )
  );
}

/** Formats the name of a network and its token standard, for example "Ethereum (ERC-20)". */
export function formatCurrencyShortDescription(name = "", contractType = ""): string {
  return [name, contractType && `(${contractType})`].filter(Boolean).join(" ");
}

/** Returns a key for list items. */
export function getCompositeId(
  item: Pick<NetworkEntry, "currency" | "network"> | Pick<WalletAddress, "address" | "network">,
): string {
  return `${"address" in item ? item.address : item.currency}-${item.network}`;
}

function getEntries({ options }: CryptoCurrency, direction: TransferDirection): NetworkEntry[] {
  return direction === "out" ? options.currencies_out : options.currencies_in;
}

function findEntryOrFirst(entries: NetworkEntry[], network: string): NetworkEntry | undefined {
  return entries.find((entry) => entry.network === network) ?? entries[0];
}
