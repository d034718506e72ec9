/*
 * Finds a wallet's networks by way of its currency: the wallet gives the currency code, and the
 * options of that currency list the networks for each direction. The result is `undefined` until
 * both have been loaded, which `NetworkSelectionScreen` shows as a skeleton.
 */
import type { NetworkEntry } from "api";
import { type Root, useRoot } from "core";
import { useCallback } from "react";
import { useRedirectToNotFoundIfNoWalletWithId } from "../../appNavigation";
import { useRetryUntilLoaded } from "../../loading";

/** Returns the networks on which a wallet can receive or send. Only use this in observer components. */
export function useWalletNetworks(
  walletId: string,
  direction: "in" | "out",
): readonly NetworkEntry[] | undefined {
  const root = useRoot();
  useRetryUntilLoaded(
    useCallback(async () => {
      // Neither request needs the other's result, so they run at the same time.
      await Promise.all([root.walletStore.refreshWallets(), root.currencyStore.refreshCryptoCurrencies()]);
      // Both the wallet and its currency have to be found. If one is missing, the loading counts
      // as unfinished and is tried again.
      return findCurrency(root, walletId) !== undefined;
    }, [root, walletId]),
  );
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  // Looked up again on each render, so that an observer component follows later changes in the
  // stores.
  const options = findCurrency(root, walletId)?.options;
  return direction === "in" ? options?.currencies_in : options?.currencies_out;
}

function findCurrency({ currencyStore, walletStore }: Root, walletId: string) {
  return currencyStore.getCryptoCurrency(walletStore.getWalletById(walletId)?.currency);
}
