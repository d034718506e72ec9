import type { NetworkEntry } from "api";
import { getDefaultAddressParams } from "core";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useWalletNetworks } from "../../../parts";

/** The networks that a currency can be sent on. Only use this in observer components. */
export function usePromptOutputNetwork({ route: { params } }: ScreenProps<"PromptOutputNetwork">) {
  const appNavigation = useAppNavigation();
  const { addressCurrency, addressNetwork, addressTo, amount, isEditable, walletId } = params;
  return {
    currency: addressCurrency,
    network: addressNetwork,
    networks: useWalletNetworks(walletId, "out"),
    onSelect: (entry: NetworkEntry) => {
      // The chosen fee only applies to the network that it was chosen for.
      const fee = entry.network === addressNetwork ? params.fee : undefined;
      const entryParams = { ...getDefaultAddressParams(entry), fee };
      // If the user came from the confirmation, return there. The confirmation checks the address on the new network.
      if (isEditable && addressTo && amount) {
        appNavigation.backWith("PromptConfirmationToSendCrypto", {
          ...params,
          ...entryParams,
          addressTo,
          amount,
        });
      } else {
        appNavigation.backWith("PromptOutputAddress", { ...params, ...entryParams });
      }
    },
  };
}
