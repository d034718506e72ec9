import type { CryptoCurrency, NetworkEntry, Wallet, WalletAddress } from "api";
import { type CurrencyStoreImpl, type Either, success, type WalletStoreService } from "common";
import {
  DepositType,
  getDefaultAddressInfo,
  getDefaultAddressParams,
  getDefaultBuyCurrency,
  getDefaultInOutCurrency,
  getLastCreatedAddressInfo,
  type RouteParams,
} from "core";

export type ReceiveParams = RouteParams<"SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE">;

interface AddressRoot {
  readonly currencyStore: Pick<CurrencyStoreImpl, "getCryptoCurrency">;
  readonly walletStore: Pick<WalletStoreService, "createAddress" | "getWalletById">;
}

/** Creates an address on this network and returns it. Without a type, the server chooses one. */
export async function createAddress(
  { walletStore }: Pick<AddressRoot, "walletStore">,
  walletId: string,
  network: string,
  type?: string,
): Promise<Either<WalletAddress | undefined>> {
  const before = walletStore.getWalletById(walletId)?.addresses;
  const wallet = await walletStore.createAddress(walletId, network, type);
  if (!wallet.success) {
    return wallet;
  }
  const { addresses } = wallet.right;
  // The server may leave out the type or the network of an address. Without a network, only accept a new address, because
  // older ones may belong to another network.
  const added = addresses.filter(({ address }) => before?.every((known) => known.address !== address));
  return success(
    getLastCreatedAddressInfo(addresses, network, type) ??
      getLastCreatedAddressInfo(addresses, network) ??
      getLastCreatedAddressInfo(added, ""),
  );
}

/**
 * Returns the wallet's newest address on this network, and creates one if there is none. Prefers addresses of the
 * network's default type. Never returns an address on another network, because money that is sent there would be lost.
 */
export async function getOrCreateAddress(
  root: AddressRoot,
  wallet: Wallet,
  { network, default_type }: Pick<NetworkEntry, "network" | "default_type">,
): Promise<Either<WalletAddress | undefined>> {
  const existing = getDefaultAddressInfo(wallet.addresses, network, default_type, true);
  return existing ? success(existing) : createAddress(root, wallet.id, network, default_type);
}

/** Returns the default network for receiving or buying a currency. */
export function getDefaultDepositNetwork(
  currency: CryptoCurrency,
  depositType: DepositType,
): NetworkEntry | undefined {
  return depositType === DepositType.Buy
    ? getDefaultBuyCurrency(currency)
    : getDefaultInOutCurrency(currency, "in");
}

/**
 * Returns the parameters of the screen that shows the wallet's address for receiving or buying. The address is on the
 * currency's default network.
 */
export async function prepareReceiveParams(
  root: AddressRoot,
  wallet: Wallet,
  depositType: DepositType,
): Promise<Either<ReceiveParams | undefined>> {
  const currency = root.currencyStore.getCryptoCurrency(wallet.currency);
  const entry = currency && getDefaultDepositNetwork(currency, depositType);
  if (!entry) {
    return success(undefined);
  }
  const address = await getOrCreateAddress(root, wallet, entry);
  return address.success
    ? success(
        address.right && {
          walletId: wallet.id,
          address: address.right.address,
          depositType,
          ...getDefaultAddressParams(entry),
        },
      )
    : address;
}
