import { ROOT, useRoot } from "core";
import { useEffect } from "react";

const PHONE = { index: 0, routes: [{ name: "FallBack" }] };
const WIDE = { index: 0, routes: [{ name: ROOT, state: PHONE }] };

/** For observing views whose route names a wallet: without that wallet the user is told that there is nothing here. */
export function useRedirectToNotFoundIfNoWalletWithId(walletId: string | undefined): void {
  const { walletStore } = useRoot();
  useRedirectToNotFound(
    Boolean(walletId) && walletStore.getWallets() !== undefined && !walletStore.getWalletById(walletId),
  );
}

/** The same for an address that the wallet doesn't have, or has on another network. */
export function useRedirectToNotFoundIfNoAddress(
  walletId: string | undefined,
  address: string | undefined,
  network: string | undefined,
): void {
  const { walletStore } = useRoot();
  const wallet = walletStore.getWalletById(walletId);
  useRedirectToNotFound(
    Boolean(walletId && address) &&
      walletStore.getWallets() !== undefined &&
      !wallet?.addresses.some((own) => own.address === address && own.network === network),
  );
}

/** The same for an address that no wallet of the user has. */
export function useRedirectToNotFoundIfForeignAddress(address: string | undefined): void {
  const wallets = useRoot().walletStore.getWallets();
  const isOwn = wallets?.some(({ addresses }) => addresses.some((own) => own.address === address));
  useRedirectToNotFound(isOwn === false);
}

/** For a screen that has nothing to show. */
export function useRedirectToNotFound(isMissing: boolean): void {
  const { layoutHelperState, navigationContainer } = useRoot();
  const { isLarge } = layoutHelperState;
  useEffect(() => {
    if (isMissing) {
      navigationContainer.ref?.resetRoot(isLarge ? WIDE : PHONE);
    }
  }, [isMissing, isLarge, navigationContainer]);
}
