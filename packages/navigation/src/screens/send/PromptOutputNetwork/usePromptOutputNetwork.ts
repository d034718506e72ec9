import type { NetworkEntry } from "api";
import { getDefaultAddressParams } from "core";
import { useNetworks } from "../../../parts";
import { type PhoneScreenProps, useStackNavigateBack, type WidePageProps } from "../../../way";

/** The networks on which a currency can be sent. For observing views. */
export function usePromptOutputNetwork({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptOutputNetwork"> | WidePageProps<"PromptOutputNetwork">) {
  const navigateBack = useStackNavigateBack(navigation);
  const { addressCurrency, addressNetwork, addressTo, amount, isEditable, walletId } = params;
  return {
    currency: addressCurrency,
    network: addressNetwork,
    networks: useNetworks(walletId, "out"),
    onSelect: (entry: NetworkEntry) => {
      const entryParams = getDefaultAddressParams(entry);
      // The confirmation checks the address on its new network.
      if (isEditable && addressTo && amount) {
        navigateBack("PromptConfirmationToSendCrypto", { ...params, ...entryParams, addressTo, amount });
      } else {
        navigateBack("PromptOutputAddress", { ...params, ...entryParams });
      }
    },
  };
}
