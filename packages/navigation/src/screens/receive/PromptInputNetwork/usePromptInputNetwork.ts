import type { RouteParams } from "core";
import { useNetworks } from "../../../parts";
import { useCreateAddress } from "../useCreateAddress";

/** Creates a new address on the selected network. Only use this in observer components. */
export function usePromptInputNetwork({
  walletId,
  addressNetwork,
  addressCurrency,
}: RouteParams<"PROMPT_INPUT_NETWORK_ROUTE">) {
  const { createIn, isCreating } = useCreateAddress({ walletId });
  return {
    networks: useNetworks(walletId, "in"),
    network: addressNetwork,
    currency: addressCurrency,
    disabled: isCreating,
    onSelect: createIn,
  };
}
