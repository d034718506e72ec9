import { batchDisposers } from "common";
import { useRoot } from "core";
import { useCallback } from "react";
import { useLoadWhenReady, useRetryPrompt } from "../../loading";

/** Keeps the wallets up to date while they are visible. Returns a function that reloads them at the user's request. */
export function useRefreshWallets(page?: string): () => Promise<void> {
  const { walletsState } = useRoot();
  const getSignal = useLoadWhenReady(
    useCallback(
      (signal) => {
        walletsState.activateBackgroundRefresh();
        return batchDisposers(walletsState.refreshUntilLoaded(signal), () =>
          walletsState.deactivateBackgroundRefresh(),
        );
      },
      [walletsState],
    ),
    page,
  );
  const reload = useCallback(async () => {
    const signal = getSignal();
    if (signal) {
      await walletsState.manualRefresh({ signal });
    }
  }, [getSignal, walletsState]);
  useRetryPrompt(walletsState, reload);
  return reload;
}
