import type { RouteParams } from "core";
import { useAppNavigation, useLeaveWhen } from "../../../appNavigation";
import { useNetworks } from "../../../parts";
import { useCreateAddress } from "../useCreateAddress";

/** The kinds of address that a network has. Choosing one makes such an address. For observing views. */
export function useAddressTypes({
  walletId,
  addressNetwork,
  addressCurrency,
}: RouteParams<"PROMPT_ADDRESS_FORMAT_ROUTE">) {
  const way = useAppNavigation();
  const { createAndShow, isCreating } = useCreateAddress({ walletId });
  const networks = useNetworks(walletId, "in");
  const entry = networks?.find(
    ({ network, currency }) => network === addressNetwork && currency === addressCurrency,
  );
  // Only a link leads here when there is nothing to choose.
  const isIdle = networks !== undefined && (entry?.address_types.length ?? 0) < 2;
  useLeaveWhen(isIdle, way.back);
  return {
    types: isIdle ? undefined : entry?.address_types,
    defaultType: entry?.default_type,
    disabled: isCreating,
    onSelect: (type: string) => createAndShow({ addressNetwork, addressCurrency }, type),
  };
}
