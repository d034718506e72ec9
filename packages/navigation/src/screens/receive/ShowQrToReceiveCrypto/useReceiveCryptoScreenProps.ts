import { type RouteParams, useRoot } from "core";
import { useCallback, useEffect, useState } from "react";
import {
  useLoadWhenReady,
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
  useRetryAfterTimeout,
} from "../../../helpers";
import { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";

export type ReceiveParams = RouteParams<"SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE">;
export type AddressListParams = RouteParams<"LIST_INPUT_ADDRESSES_ROUTE">;

interface Navigation {
  params: ReceiveParams;
  listInputAddresses(params: AddressListParams): void;
  promptReceiveNetwork(params: AddressListParams): void;
  promptReceiveCurrency(params: { activeTab: "receive" | "buy" }): void;
  /** Missing while there is no such screen. */
  generatePayMeLink?: (params: { address: string; currency: string }) => void;
  showQr(): void;
}

/** What the screen shows and does in either layout. For observing views. */
export function useReceiveCryptoScreenProps({
  params,
  listInputAddresses,
  promptReceiveNetwork,
  promptReceiveCurrency,
  generatePayMeLink,
  showQr,
}: Navigation) {
  const root = useRoot();
  const { walletId, address, addressNetwork, addressCurrency, depositType } = params;
  const [state] = useState(() => new ReceiveCryptoBindingState(root, params));
  useEffect(
    () => state.setAddressParams({ walletId, address, addressNetwork, addressCurrency }),
    [state, walletId, address, addressNetwork, addressCurrency],
  );
  useEffect(() => state.subscribe(), [state]);
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  useRedirectToNotFoundIfNoAddress(walletId, address, addressNetwork);

  const listParams = {
    walletId,
    address,
    addressNetwork,
    addressCurrency,
    depositType,
    networkFilter: addressNetwork,
    currencyFilter: addressCurrency,
  };
  return {
    state,
    shareMessage: root.sharing.shareMessage,
    goToAddresses: () => listInputAddresses(listParams),
    onAddressTypePress: () => promptReceiveNetwork(listParams),
    onCurrencyPress: () => promptReceiveCurrency({ activeTab: "receive" }),
    goToGenerateLink: generatePayMeLink && (() => generatePayMeLink({ address, currency: addressCurrency })),
    showQr,
  };
}
