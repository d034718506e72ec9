import type { RouteParams } from "core";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { useWalletNetworks } from "../../../parts";
import { useCreateAddress } from "../useCreateAddress";

/**
 * The types of address that a network supports. Selecting one creates an address of that type. Only use this in
 * observer components.
 */
export function useAddressTypes({
  walletId,
  addressNetwork,
  addressCurrency,
}: RouteParams<"PROMPT_ADDRESS_FORMAT_ROUTE">) {
  const appNavigation = useAppNavigation();
  const { createAndShow, isCreating } = useCreateAddress({ walletId });
  const networks = useWalletNetworks(walletId, "in");
  const entry = networks?.find(
    ({ network, currency }) => network === addressNetwork && currency === addressCurrency,
  );
  // Leave if there is nothing to choose, which can be the case if a link has opened the screen.
  const hasNoChoice = networks !== undefined && (entry?.address_types.length ?? 0) < 2;
  useLeaveScreenWhen(hasNoChoice, appNavigation.back);
  return {
    types: hasNoChoice ? undefined : entry?.address_types,
    defaultType: entry?.default_type,
    disabled: isCreating,
    onSelect: (type: string) => createAndShow({ addressNetwork, addressCurrency }, type),
  };
}
