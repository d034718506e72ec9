import type { WalletAddress } from "api";
import { type CurrencyStoreImpl, parseTimeOrZero, type WalletStoreService } from "common";

interface Place {
  /** If this is missing, the address may belong to any of the user's wallets. */
  walletId?: string;
  address: string;
  addressCurrency: string;
  addressNetwork?: string;
}

/** An address without a network belongs to every network. */
export function isOnNetwork(address: Pick<WalletAddress, "network">, network: string): boolean {
  return address.network === "" || address.network === network;
}

/**
 * Whether money that is sent to the address arrives in the user's wallet. Check this for links, which may contain the
 * address of a stranger. `undefined` until the wallets and currencies have been loaded.
 */
export function isOwnAddress(
  root: {
    readonly currencyStore: Pick<CurrencyStoreImpl, "getCryptoCurrency" | "getCryptoCurrencies">;
    readonly walletStore: Pick<WalletStoreService, "getWallets">;
  },
  { walletId, address, addressCurrency, addressNetwork }: Place,
): boolean | undefined {
  const wallets = root.walletStore.getWallets();
  if (!wallets || !root.currencyStore.getCryptoCurrencies()) {
    return undefined;
  }
  return wallets
    .filter(({ id }) => walletId === undefined || id === walletId)
    .some(({ addresses, currency }) => {
      const entries = root.currencyStore
        .getCryptoCurrency(currency)
        ?.options.currencies_in.filter(
          (entry) =>
            entry.currency === addressCurrency &&
            (addressNetwork === undefined || entry.network === addressNetwork),
        );
      return addresses.some(
        (own) => own.address === address && entries?.some(({ network }) => isOnNetwork(own, network)),
      );
    });
}

/** Returns the address that a screen shows first. With `strict`, it only returns addresses on the given network. */
export function getDefaultAddressInfo(
  addresses: readonly WalletAddress[],
  network: string,
  type?: string,
  strict = false,
): WalletAddress | undefined {
  const oldestFirst = [...addresses].sort((a, b) => getSecond(a) - getSecond(b));
  const onNetwork = oldestFirst.filter((address) => address.network === network);
  if (onNetwork.length === 0) {
    return strict ? undefined : oldestFirst.at(-1);
  }
  const ofType = type === undefined ? [] : onNetwork.filter((address) => address.type === type);
  return ofType.at(-1) ?? onNetwork.at(-1);
}

export function getLastCreatedAddressInfo(
  addresses: readonly WalletAddress[],
  network?: string,
  type?: string,
): WalletAddress | undefined {
  let newest: WalletAddress | undefined;
  for (const address of addresses) {
    if (
      (network === undefined || address.network === network) &&
      (type === undefined || address.type === type) &&
      (!newest || parseTimeOrZero(address.created_at) > parseTimeOrZero(newest.created_at))
    ) {
      newest = address;
    }
  }
  return newest;
}

function getSecond({ created_at }: WalletAddress): number {
  return Math.floor(parseTimeOrZero(created_at) / 1000);
}
