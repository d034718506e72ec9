/*
 * Applies a newly chosen network to whichever screen lies beneath. If that is the receive screen,
 * an existing address on the network is shown, or one is created. Otherwise the choice is passed
 * back to the address list as filters. The previous screen is found through the route history.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import type { NetworkEntry } from "api";
import { getDefaultAddressInfo, getDefaultAddressParams, type RouteParams, useRoot } from "core";
import { getRouteHistory, useAppNavigation } from "../../../appNavigation";
import { useWalletNetworks } from "../../../parts";
import { useCreateAddress } from "../useCreateAddress";

/**
 * Lets the user choose another network for the previous screen, which shows either one address or a list of addresses.
 */
export function usePromptReceiveNetwork(params: RouteParams<"PROMPT_RECEIVE_NETWORK_ROUTE">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const previousScreen = usePreviousScreen();

  const { walletId, networkFilter, currencyFilter } = params;
  const { createAndShow, isCreating, show } = useCreateAddress({ walletId });
  return {
    networks: useWalletNetworks(walletId, "in"),
    network: networkFilter,
    currency: currencyFilter,
    disabled: isCreating,
    async onSelect(entry: NetworkEntry) {
      const { network, currency } = entry;
      // This branch also covers an unknown previous screen, when the name is `undefined`.
      if (previousScreen !== "ShowQrToReceiveCrypto") {
        appNavigation.backWith("ListInputAddresses", {
          ...params,
          networkFilter: network,
          currencyFilter: currency,
        });
        return;
      }
      const wallet = root.walletStore.getWalletById(walletId);
      // A missing wallet also leaves `found` falsy, so that case goes on to `createAndShow`.
      const found = wallet && getDefaultAddressInfo(wallet.addresses, network, undefined, true);
      if (found) {
        show(found.address, getDefaultAddressParams(entry));
      } else {
        await createAndShow(getDefaultAddressParams(entry));
      }
    },
  };
}

function usePreviousScreen(): string | undefined {
  const { key } = useRoute();
  const state = useNavigation().getState();
  const trail = state ? getRouteHistory(state) : [];
  // Matches by key, since a name may occur more than once in the history. At index 2 the result is
  // the route at index 1. For the first route, or one that isn't found, the index is -1 or -2,
  // which gives `undefined`.
  return trail[trail.findIndex((route) => route.key === key) - 1]?.name;
}
