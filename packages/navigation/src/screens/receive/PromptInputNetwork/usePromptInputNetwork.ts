import type { RouteParams } from "core";
import { useWalletNetworks } from "../../../parts";
import { useCreateAddress } from "../useCreateAddress";

/** Lets the user choose the network of a new address. Only use this in observer components. */
export function usePromptInputNetwork({
  walletId,
  addressNetwork,
  addressCurrency,
}: RouteParams<"PROMPT_INPUT_NETWORK_ROUTE">) {
  const { createIn, isCreating } = useCreateAddress({ walletId });
  return {
    networks: useWalletNetworks(walletId, "in"),
    network: addressNetwork,
    currency: addressCurrency,
    disabled: isCreating,
    onSelect: createIn,
  };
}
