import type { WalletAddress } from "api";
import { getLastCreatedAddressInfo, showError, useRoot } from "core";
import { useCallback, useRef, useState } from "react";

type Create = (walletId: string, network: string, type?: string) => Promise<WalletAddress | undefined>;

/** Makes one address, however often it is asked to, and tells the user when that fails. Tells whether it is at it. */
export function useAddressCreation(): [create: Create, isCreating: boolean] {
  const root = useRoot();
  const isBusy = useRef(false);
  const [isCreating, setCreating] = useState(false);
  const create = useCallback<Create>(
    async (walletId, network, type) => {
      if (isBusy.current) {
        return undefined;
      }
      isBusy.current = true;
      setCreating(true);
      const made = await root.walletStore.createAddress(walletId, network, type);
      isBusy.current = false;
      setCreating(false);
      if (!made.success) {
        showError(root, made.left);
        return undefined;
      }
      return getLastCreatedAddressInfo(made.right.addresses, network, type);
    },
    [root],
  );
  return [create, isCreating];
}
