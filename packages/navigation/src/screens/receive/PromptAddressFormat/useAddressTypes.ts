import { useNetworks } from "../../../parts";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { useAddressCreation } from "../useAddressCreation";

/** The kinds of address that a network has. Choosing one makes such an address. For observing views. */
export function useAddressTypes({
  navigation,
  route: {
    params: { walletId, addressNetwork, addressCurrency },
  },
}: PhoneScreenProps<"PromptAddressFormat"> | WidePageProps<"PromptAddressFormat">) {
  const [create] = useAddressCreation();
  const networks = useNetworks(walletId, "in");
  const entry = networks?.find(
    ({ network, currency }) => network === addressNetwork && currency === addressCurrency,
  );
  return {
    types: entry?.address_types,
    defaultType: entry?.default_type,
    /** There is nothing to choose. Only a link leads here then. */
    isIdle: networks !== undefined && (entry?.address_types.length ?? 0) < 2,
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
