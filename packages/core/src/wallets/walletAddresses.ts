import type { Wallet, WalletAddress } from "api";
import { type CurrencyStoreImpl, parseTimeOrZero, type WalletStoreService } from "common";
import { getDefaultInOutCurrency } from "./currencyNetworks";

interface Place {
  /** If this is missing, the address may belong to any of the user's wallets. */
  walletId?: string;
  address: string;
  addressCurrency: string;
  addressNetwork?: string;
}

/**
 * Returns the wallet's addresses, each with its network. If the server doesn't name the network, the address belongs to
 * the currency's default one. The app must not offer it on other networks, because money that is sent there could be
 * lost.
 */
export function getWalletAddresses(
  { currencyStore }: { readonly currencyStore: Pick<CurrencyStoreImpl, "getCryptoCurrency"> },
  wallet: Pick<Wallet, "addresses" | "currency">,
): WalletAddress[] {
  const currency = currencyStore.getCryptoCurrency(wallet.currency);
  const { network = "" } = (currency && getDefaultInOutCurrency(currency, "in")) ?? {};
  return wallet.addresses.map((address) => (address.network === "" ? { ...address, network } : address));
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
    .some((wallet) => {
      const networks = root.currencyStore
        .getCryptoCurrency(wallet.currency)
        ?.options.currencies_in.filter(({ currency }) => currency === addressCurrency)
        .map(({ network }) => network);
      return getWalletAddresses(root, wallet).some(
        (own) =>
          own.address === address &&
          networks?.includes(own.network) &&
          (addressNetwork === undefined || own.network === addressNetwork),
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
