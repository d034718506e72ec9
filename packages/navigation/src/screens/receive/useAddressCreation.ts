import type { WalletAddress } from "api";
import type { Either } from "common";
import { getLastCreatedAddressInfo, showError, useRoot } from "core";
import { useCallback, useRef } from "react";

/** Makes one address, however often it is asked to, and tells the user when that fails. */
export function useAddressCreation(): (
  walletId: string,
  network: string,
  type?: string,
) => Promise<WalletAddress | undefined> {
  const root = useRoot();
  const isRunning = useRef(false);
  return useCallback(
    async (walletId, network, type) => {
      if (isRunning.current) {
        return undefined;
      }
      isRunning.current = true;
      const made: Either<{ addresses: WalletAddress[] }> = await root.walletStore.createAddress(
        walletId,
        network,
        type,
      );
      isRunning.current = false;
      if (!made.success) {
        showError(root, made.left);
        return undefined;
      }
      return getLastCreatedAddressInfo(made.right.addresses, network, type);
    },
    [root],
  );
}
