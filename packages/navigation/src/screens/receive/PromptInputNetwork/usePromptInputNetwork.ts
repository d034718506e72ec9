import type { NetworkEntry } from "api";
import { getDefaultAddressParams } from "core";
import { useNetworks } from "../../../parts";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { useAddressCreation } from "../useAddressCreation";

/** Gets a new address on the chosen network. For observing views. */
export function usePromptInputNetwork({
  navigation,
  route: {
    params: { walletId, addressNetwork, addressCurrency },
  },
}: PhoneScreenProps<"PromptInputNetwork"> | WidePageProps<"PromptInputNetwork">) {
  const [create] = useAddressCreation();
  return {
    networks: useNetworks(walletId, "in"),
    network: addressNetwork,
    currency: addressCurrency,
    async onSelect(entry: NetworkEntry) {
      const params = { walletId, ...getDefaultAddressParams(entry) };
      if (entry.address_types.length > 1) {
        navigation.navigate("PromptAddressFormat", params);
        return;
      }
      const made = await create(walletId, entry.network, entry.default_type);
      if (made && navigation.isFocused()) {
        navigation.navigate("ShowQrToReceiveCrypto", { ...params, address: made.address }, { pop: true });
      }
    },
  };
}
