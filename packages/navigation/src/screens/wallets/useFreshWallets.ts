import { useRoot } from "core";
import { useCallback } from "react";
import { useLoadUntilThere, useLoadWhenReady, useRetryAfterTimeout } from "../../loading";

/** Keeps the wallets current while they are in view. Gives what loads them when the user asks for it. */
export function useFreshWallets(page?: string): () => void {
  const { rpcTimeoutErrorVisibility, walletsState } = useRoot();
  const load = useCallback(
    async (signal: AbortSignal, refresh = walletsState.manualRefresh) => {
      await refresh({ signal });
      if (!signal.aborted && !walletsState.isTimeoutError && !walletsState.getWallets()) {
        // The server refused. Without a way to try again the list would seem to load for ever.
        rpcTimeoutErrorVisibility.registerAction(() => load(signal));
      }
    },
    [rpcTimeoutErrorVisibility, walletsState],
  );
  const getSignal = useLoadUntilThere(
    useCallback(
      async (signal) => {
        await load(signal, walletsState.refresh);
        // Wallets without their prices. Where there are none the user is asked.
        return !walletsState.getWallets() || walletsState.getTotal() !== undefined;
      },
      [load, walletsState],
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
  const reload = useCallback(() => {
    const signal = getSignal();
    if (signal) {
      void load(signal);
    }
  }, [load, getSignal]);
  useRetryAfterTimeout(walletsState, reload);
  return reload;
}
