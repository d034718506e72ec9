import { type LoadFailureFlag, useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

type State = Pick<LoadFailureFlag, "isTimeoutError" | "isRefused">;

/**
 * Prompts the user to load the data again whenever `state` reports that the server hasn't answered in time, or has
 * rejected a request that the screen can't do without. The promise that `reload` returns must not settle until loading
 * has finished.
 */
export function useRetryPrompt(state: State, reload: () => Promise<unknown>): void {
  const { rpcTimeoutErrorVisibility } = useRoot();
  useEffect(
    () =>
      reaction(
        () => state.isTimeoutError,
        (isTimeoutError) => {
          if (isTimeoutError) {
            rpcTimeoutErrorVisibility.registerAction(reload, state.isRefused);
          }
        },
      ),
    [state, reload, rpcTimeoutErrorVisibility],
  );
}

/** Keeps the data of a screen up to date, and offers to load again whenever `state` reports a failure. */
export function useLoadWithRetryPrompt(state: State, load: (signal?: AbortSignal) => Promise<unknown>): void {
  useLoadWhenReady(useCallback((signal) => void load(signal), [load]));
  useRetryPrompt(state, load);
}

/** Like `useRetryPrompt`, but reloads the user's wallets before it calls `reload`. */
export function useRetryWithWalletRefresh(state: State, reload: () => Promise<unknown>): void {
  const { walletsState } = useRoot();
  const reloadAll = useCallback(async () => {
    await walletsState.refresh();
    await reload();
  }, [walletsState, reload]);
  useRetryPrompt(state, reloadAll);
}
