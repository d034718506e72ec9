import { useRoot } from "core";
import type { PhoneScreenProps, WidePageProps } from "../../../helpers";
import { useAddressCreation } from "../useAddressCreation";
import { useNetworks } from "../useNetworks";

/** The kinds of address that a network has. Choosing one makes such an address. For observing views. */
export function useAddressTypes({
  navigation,
  route: {
    params: { walletId, addressNetwork, addressCurrency },
  },
}: PhoneScreenProps<"PromptAddressFormat"> | WidePageProps<"PromptAddressFormat">) {
  const { walletStore } = useRoot();
  const create = useAddressCreation();
  const entry = useNetworks(walletId)?.find(
    ({ network, currency }) => network === addressNetwork && currency === addressCurrency,
  );
  const isLoaded = walletStore.isLoaded();
  return {
    types: entry?.address_types,
    defaultType: entry?.default_type,
    /** There is nothing to choose. Only a link leads here then. */
    isIdle: isLoaded && entry !== undefined && entry.address_types.length < 2,
    async onSelect(type: string) {
      const made = await create(walletId, addressNetwork, type);
      if (made && navigation.isFocused()) {
        navigation.navigate(
          "ShowQrToReceiveCrypto",
          {
            walletId,
            address: made.address,
            addressNetwork,
            addressCurrency,
          },
          { pop: true },
        );
      }
    },
  };
}
