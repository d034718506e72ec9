import { findNetworkEntry, getDefaultInOutCurrency, isOwnAddress, type RouteParams, useRoot } from "core";
import {
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
} from "../../../appNavigation";

/**
 * Returns the address in the route, or `undefined` until the app has checked that it belongs to the user. Only use this
 * in observer components.
 */
export function useOwnAddress({
  walletId,
  address,
  addressNetwork,
  addressCurrency,
}: RouteParams<"SHOW_QR_ROUTE">) {
  const root = useRoot();
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  useRedirectToNotFoundIfNoAddress(walletId, address, addressNetwork, addressCurrency);
  const isOwn = isOwnAddress(root, { walletId, address, addressNetwork, addressCurrency });
  const crypto = root.currencyStore.getCryptoCurrency(root.walletStore.getWalletById(walletId)?.currency);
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
