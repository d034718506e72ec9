import type { NetworkEntry, Wallet, WalletAddress } from "api";
import { type Either, success, type WalletStoreService } from "common";
import { getDefaultAddressInfo } from "core";

/**
 * An address of the wallet on exactly that network: its newest one, else one that is made now. What is sent to an address
 * of another network is lost.
 */
export async function provideAddress(
  { walletStore }: { readonly walletStore: Pick<WalletStoreService, "createAddress"> },
  wallet: Wallet,
  { network, default_type }: Pick<NetworkEntry, "network" | "default_type">,
): Promise<Either<WalletAddress | undefined>> {
  const existing = getDefaultAddressInfo(wallet.addresses, network, default_type, true);
  if (existing) {
    return success(existing);
  }
  const made = await walletStore.createAddress(wallet.id, network, default_type);
  return made.success
    ? success(getDefaultAddressInfo(made.right.addresses, network, default_type, true))
    : made;
}
