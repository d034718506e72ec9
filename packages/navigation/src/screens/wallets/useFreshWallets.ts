import { useRoot } from "core";
import { useCallback } from "react";
import { useLoadUntilThere, useLoadWhenReady, useRetryAfterTimeout } from "../../loading";

/** Keeps the wallets current while they are in view. Gives what loads them when the user asks for it. */
export function useFreshWallets(page?: string): () => Promise<void> {
  const { walletsState } = useRoot();
  const getSignal = useLoadUntilThere(
    useCallback(
      async (signal) => {
        await walletsState.refresh({ signal });
        // Wallets without their prices. Where there are none the user is asked.
        return !walletsState.getWallets() || walletsState.getTotal() !== undefined;
      },
      [walletsState],
    ),
    page,
  );
  useLoadWhenReady(
    useCallback(() => {
      walletsState.activateBackgroundRefresh();
      return () => walletsState.deactivateBackgroundRefresh();
    }, [walletsState]),
    page,
  );
  const reload = useCallback(async () => {
    const signal = getSignal();
    if (signal) {
      await walletsState.manualRefresh({ signal });
    }
  }, [getSignal, walletsState]);
  useRetryAfterTimeout(walletsState, reload);
  return reload;
}
