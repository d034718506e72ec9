import type { WalletAddress } from "api";
import type { Either } from "common";
import { getLastCreatedAddressInfo, useRoot } from "core";
import { useCallback, useRef } from "react";

/** Makes one address, however often it is asked to, and tells the user when that fails. */
export function useAddressCreation(): (
  walletId: string,
  network: string,
  type?: string,
) => Promise<WalletAddress | undefined> {
  const { errorParser, flashMessage, walletStore } = useRoot();
  const isRunning = useRef(false);
  return useCallback(
    async (walletId, network, type) => {
      if (isRunning.current) {
        return undefined;
      }
      isRunning.current = true;
      const made: Either<{ addresses: WalletAddress[] }> = await walletStore.createAddress(
        walletId,
        network,
        type,
      );
      isRunning.current = false;
      if (!made.success) {
        flashMessage.showMessage({ title: errorParser.describe(made.left).summary, variant: "danger" });
        return undefined;
      }
      return getLastCreatedAddressInfo(made.right.addresses, network, type);
    },
    [errorParser, flashMessage, walletStore],
  );
}
