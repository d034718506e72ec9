import type { NetworkEntry } from "api";
import { getDefaultAddressInfo, useRoot } from "core";
import { useNetworks } from "../../../parts";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { useAddressCreation } from "../useAddressCreation";

/** Changes the network of the screen that asked: an address of the other network, or the list of those. */
export function usePromptReceiveNetwork(
  { navigation, route }: PhoneScreenProps<"PromptReceiveNetwork"> | WidePageProps<"PromptReceiveNetwork">,
  previousScreen: string | undefined,
) {
  const { walletStore } = useRoot();
  const [create] = useAddressCreation();
  const { params } = route;
  const { walletId, networkFilter, currencyFilter } = params;
  return {
    networks: useNetworks(walletId, "in"),
    network: networkFilter,
    currency: currencyFilter,
    async onSelect({ network, currency, default_type }: NetworkEntry) {
      const next = { ...params, networkFilter: network, currencyFilter: currency };
      if (previousScreen !== "ShowQrToReceiveCrypto") {
        navigation.navigate("ListInputAddresses", next, { pop: true });
        return;
      }
      const own = walletStore.getWalletById(walletId)?.addresses ?? [];
      const found =
        getDefaultAddressInfo(own, network, default_type, true) ??
        (await create(walletId, network, default_type));
      if (found && navigation.isFocused()) {
        navigation.navigate(
          "ShowQrToReceiveCrypto",
          {
            walletId,
            address: found.address,
            addressNetwork: network,
            addressCurrency: currency,
            depositType: params.depositType,
          },
          { pop: true },
        );
      }
    },
  };
}
