import { isOwnAddress, ROOT, useRoot } from "core";
import { useLeaveWhen } from "./useLeaveWhen";

const PHONE = { index: 0, routes: [{ name: "FallBack" }] };
const WIDE = { index: 0, routes: [{ name: ROOT, state: PHONE }] };

/** For observing views whose route names a wallet: without that wallet the user is told that there is nothing here. */
export function useRedirectToNotFoundIfNoWalletWithId(walletId: string | undefined): void {
  const { walletStore } = useRoot();
  useRedirectToNotFound(
    Boolean(walletId) && walletStore.getWallets() !== undefined && !walletStore.getWalletById(walletId),
  );
}

/** The same for an address that the wallet doesn't have, or has on another network or for another currency. */
export function useRedirectToNotFoundIfNoAddress(
  walletId: string,
  address: string,
  addressNetwork: string,
  addressCurrency: string,
): void {
  const isOwn = isOwnAddress(useRoot(), { walletId, address, addressNetwork, addressCurrency });
  useRedirectToNotFound(isOwn === false);
}

/** For a screen that has nothing to show. */
export function useRedirectToNotFound(isMissing: boolean): void {
  const { layoutHelperState, navigationContainer } = useRoot();
  useLeaveWhen(isMissing, () => navigationContainer.ref?.resetRoot(layoutHelperState.isLarge ? WIDE : PHONE));
}
