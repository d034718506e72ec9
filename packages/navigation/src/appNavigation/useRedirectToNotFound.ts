import { isOwnAddress, ROOT, useRoot } from "core";
import { useLeaveScreenWhen } from "./useLeaveScreenWhen";

const PHONE = { index: 0, routes: [{ name: "FallBack" }] };
const WIDE = { index: 0, routes: [{ name: ROOT, state: PHONE }] };

/**
 * Opens the "not found" page if the route names a wallet that the user doesn't have. Only use this in observer
 * components.
 */
export function useRedirectToNotFoundIfNoWalletWithId(walletId: string | undefined): void {
  const { walletStore } = useRoot();
  useRedirectToNotFound(
    Boolean(walletId) && walletStore.getWallets() !== undefined && !walletStore.getWalletById(walletId),
  );
}

/**
 * Opens the "not found" page if the wallet doesn't have the address, or has it on another network or for another
 * currency. Only use this in observer components.
 */
export function useRedirectToNotFoundIfNoAddress(
  walletId: string,
  address: string,
  addressNetwork: string,
  addressCurrency: string,
): void {
  const isOwn = isOwnAddress(useRoot(), { walletId, address, addressNetwork, addressCurrency });
  useRedirectToNotFound(isOwn === false);
}

/** Opens the "not found" page instead of a screen that has nothing to show. */
export function useRedirectToNotFound(isMissing: boolean): void {
  const { layoutHelperState, navigationContainer } = useRoot();
  useLeaveScreenWhen(isMissing, () =>
    navigationContainer.ref?.resetRoot(layoutHelperState.isLarge ? WIDE : PHONE),
  );
}
