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

/** The entry that a screen starts with. */
export function getDefaultInOutCurrency(
  currency: CryptoCurrency,
  direction: TransferDirection,
): NetworkEntry | undefined {
  return findEntryOrFirst(getEntries(currency, direction), currency.options.default_network);
}

/** The entry on the network that a payment link names. Nothing when the currency is not sent there. */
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

/** Both from one entry: the coin of one network is none on another. */
export function getDefaultAddressParams({ network, currency }: NetworkEntry): AddressParams {
  return { addressNetwork: network, addressCurrency: currency };
}

/** The entry that the parameters are from. */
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

/** The network and its kind of token, as in "Ethereum (ERC-20)". */
export function formatCurrencyShortDescription(name = "", contractType = ""): string {
  return [name, contractType && `(${contractType})`].filter(Boolean).join(" ");
}

/** A key for lists. */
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
