import type { NetworkEntry } from "api";
import { getDefaultAddressParams, type RouteParams } from "core";
import { useNetworks } from "../../../parts";
import { useWay } from "../../../way";
import { useAddressCreation } from "../useAddressCreation";

/** Gets a new address on the chosen network. For observing views. */
export function usePromptInputNetwork({
  walletId,
  addressNetwork,
  addressCurrency,
}: RouteParams<"PROMPT_INPUT_NETWORK_ROUTE">) {
  const way = useWay();
  const [create, isCreating] = useAddressCreation();
  return {
    networks: useNetworks(walletId, "in"),
    network: addressNetwork,
    currency: addressCurrency,
    disabled: isCreating,
    async onSelect(entry: NetworkEntry) {
      const params = { walletId, ...getDefaultAddressParams(entry) };
      if (entry.address_types.length > 1) {
        way.open("PromptAddressFormat", params);
        return;
      }
      const made = await create(walletId, entry.network, entry.default_type);
      if (made) {
        way.backWith("ShowQrToReceiveCrypto", { ...params, address: made.address });
      }
    },
  };
}
