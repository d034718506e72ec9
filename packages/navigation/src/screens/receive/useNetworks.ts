/*
 * Reads the networks for a wallet's currency from the stores, and has wallets and currencies
 * refreshed through `useLoadWhenReady`.
 */
import type { NetworkEntry } from "api";
import { useRoot } from "core";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../helpers";

/** The networks on which a wallet can receive. For observing views. */
export function useNetworks(walletId: string): readonly NetworkEntry[] | undefined {
  const { currencyStore, walletStore } = useRoot();
  useLoadWhenReady(
    useCallback(() => {
      void walletStore.refreshWallets();
      void currencyStore.refreshCryptoCurrencies();
    }, [currencyStore, walletStore]),
  );
  // The result stays undefined as long as the store has no such currency.
  const currency = currencyStore.getCryptoCurrency(walletStore.getWalletById(walletId)?.currency);
  return currency?.options.currencies_in;
}
