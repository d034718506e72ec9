import { useIsFocused } from "@react-navigation/native";
import type { WalletAddress } from "api";
import { getDefaultAddressParams, type RouteParams, useGetIsReadyToMakeRequests, useRoot } from "core";
import { useEffect, useRef, useState } from "react";
import { useAppNavigation, useRedirectToNotFoundIfNoWalletWithId } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { useCreateAddress } from "../useCreateAddress";
import { ReceiveCryptoAddressesBindingState } from "./ReceiveCryptoAddressesBindingState";

/**
 * Returns the data and the handlers for the list of addresses, in both layouts. Only use this in observer components.
 */
export function useDepositAddresses(params: RouteParams<"LIST_INPUT_ADDRESSES_ROUTE">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const { walletId, addressNetwork, networkFilter = addressNetwork, currencyFilter, depositType } = params;
  const { create, createIn, isCreating, show } = useCreateAddress({ walletId, depositType });
  const [state] = useState(() => new ReceiveCryptoAddressesBindingState(root, walletId, networkFilter));
  useEffect(() => state.setAddressParams(walletId, networkFilter), [state, walletId, networkFilter]);
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);

  // If the wallet has no address on this network, create one as soon as no other address is being created. Only try this
  // once each time the user opens the screen or the app connects, so that a rejected request isn't repeated endlessly.
  const getIsReady = useGetIsReadyToMakeRequests();
  const canCreate = useIsFocused() && getIsReady();
  const asked = useRef<string>(undefined);
  useEffect(() => {
    if (!canCreate) {
      asked.current = undefined;
      return;
    }
    // Read the addresses in this effect, because during rendering they can still be those of the previous network.
    if (state.addresses?.length === 0 && !isCreating && asked.current !== networkFilter) {
      asked.current = networkFilter;
      void create(networkFilter);
    }
  }, [canCreate, state.addresses, isCreating, create, networkFilter]);

  return {
    addresses: state.addresses,
    showAddressNetwork: state.showNetwork,
    getIsLoading: state.getIsLoading,
    isCreating,
    onRefresh: state.refresh,
    onAddressSelect: ({ address }: WalletAddress) =>
      show(address, { addressNetwork: networkFilter, addressCurrency: currencyFilter }),
    async onNewPress() {
      const entry = state.defaultEntry;
      if (entry && state.availableNetworks.length > 1) {
        appNavigation.open("PromptInputNetwork", { walletId, ...getDefaultAddressParams(entry) });
      } else if (entry) {
        await createIn(entry);
      }
    },
    /** `undefined` if there is only one network. */
    goToChangeNetwork:
      state.availableNetworks.length > 1
        ? () => appNavigation.open("PromptReceiveNetwork", params)
        : undefined,
    /** Returns to the address that the user came from. */
    onBackPress: () => show(params.address, { addressNetwork, addressCurrency: params.addressCurrency }),
  };
}
