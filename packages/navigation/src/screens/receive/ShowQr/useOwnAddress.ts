import { findNetworkEntry, getDefaultInOutCurrency, isOnNetwork, type RouteParams, useRoot } from "core";
import {
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
} from "../../../appNavigation";

/**
 * Returns the address in the route, or `undefined` until it is known to be the user's own. Only use this in observer
 * components.
 */
export function useOwnAddress({
  walletId,
  address,
  addressNetwork,
  addressCurrency,
}: RouteParams<"SHOW_QR_ROUTE">) {
  const { currencyStore, walletStore } = useRoot();
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  useRedirectToNotFoundIfNoAddress(walletId, address, addressNetwork, addressCurrency);
  const wallet = walletStore.getWalletById(walletId);
  const isOwn = wallet?.addresses.some((own) => own.address === address && isOnNetwork(own, addressNetwork));
  const crypto = currencyStore.getCryptoCurrency(wallet?.currency);
  const entry = findNetworkEntry(crypto, "in", { addressNetwork, addressCurrency });
  return isOwn && crypto && entry
    ? {
        address,
        network: addressNetwork,
        currency: addressCurrency,
        networkName: entry.name,
        contractType: entry.contract_type,
        isDefaultNetwork: entry === getDefaultInOutCurrency(crypto, "in"),
      }
    : undefined;
}
