import type { NetworkEntry } from "api";
import { type DepositType, getDefaultAddressParams, showError, useRoot } from "core";
import { useAppNavigation } from "../../appNavigation";
import { createAddress, useOneTaskAtATime } from "../../parts";

type AddressParams = ReturnType<typeof getDefaultAddressParams>;

/** Creates new addresses for a wallet, one at a time. A failure is shown as a message. */
export function useCreateAddress(wallet: { walletId: string; depositType?: DepositType }) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const [create, isCreating] = useOneTaskAtATime(async (network: string, type?: string) => {
    const made = await createAddress(root, wallet.walletId, network, type);
    if (!made.success) {
      showError(root, made.left);
      return undefined;
    }
    return made.right;
  });
  const show = (address: string, params: AddressParams) =>
    appNavigation.backWith("ShowQrToReceiveCrypto", { ...wallet, ...params, address });
  const createAndShow = async (params: AddressParams, type?: string) => {
    const made = await create(params.addressNetwork, type);
    if (made) {
      show(made.address, params);
    }
  };
  /**
   * Creates an address on a network and shows it. If the network has several types of address, the user chooses one
   * first.
   */
  const createIn = async (entry: NetworkEntry) => {
    const params = getDefaultAddressParams(entry);
    if (entry.address_types.length > 1) {
      appNavigation.open("PromptAddressFormat", { walletId: wallet.walletId, ...params });
    } else {
      await createAndShow(params, entry.default_type);
    }
  };
  return { isCreating, create, createAndShow, createIn, show };
}
