import { batchDisposers } from "common";
import { useRoot } from "core";
import { useCallback, useRef } from "react";
import { useLoadWhenReady, useRetryPrompt } from "../../loading";

/** Keeps the wallets up to date while they are visible. Returns a function that reloads them at the user's request. */
export function useRefreshWallets(page?: string): () => Promise<void> {
  const { walletsState } = useRoot();
  const latestSignal = useRef<AbortSignal>(undefined);
  useLoadWhenReady(
    useCallback(
      (signal) => {
        latestSignal.current = signal;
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
    const signal = latestSignal.current;
    if (signal && !signal.aborted) {
      await walletsState.manualRefresh({ signal });
    }
  }, [walletsState]);
  useRetryPrompt(walletsState, reload);
  return reload;
}
