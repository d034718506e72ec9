import { batchDisposers } from "common";
import { type TimeoutFlag, useRoot } from "core";
import { autorun, reaction } from "mobx";
import { useCallback, useEffect } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useLoadWhenReady } from "./useLoadWhenReady";

type State = Pick<TimeoutFlag, "isTimeoutError" | "isRefused">;

/** Offers the user to load again whenever the server did not answer in time. `reload` lasts as long as it loads. */
export function useRetryAfterTimeout(state: State, reload: () => Promise<unknown>): void {
  const { rpcTimeoutErrorVisibility } = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  useEffect(
    () =>
      batchDisposers(
        reaction(
          () => state.isTimeoutError,
          (isTimeoutError) => {
            if (isTimeoutError) {
              rpcTimeoutErrorVisibility.registerAction(reload, state.isRefused);
            }
          },
        ),
        autorun(() => {
          if (!state.isTimeoutError || !getIsFocused()) {
            rpcTimeoutErrorVisibility.withdrawNotice(reload);
          }
        }),
        () => rpcTimeoutErrorVisibility.withdrawNotice(reload),
      ),
    [state, reload, rpcTimeoutErrorVisibility, getIsFocused],
  );
}

/** Keeps the data of a screen current. If the server does not answer in time, the user can load it again. */
export function useLoadWithRetry(state: State, load: (signal?: AbortSignal) => Promise<unknown>): void {
  useLoadWhenReady(useCallback((signal) => void load(signal), [load]));
  useRetryAfterTimeout(state, load);
}

/** The same for a screen about the user's wallets, which are loaded anew before it. */
export function useRetryWithWalletRefresh(state: State, reload: () => Promise<unknown>): void {
  const { walletsState } = useRoot();
  const reloadAll = useCallback(async () => {
    await walletsState.refresh();
    await reload();
  }, [walletsState, reload]);
  useRetryAfterTimeout(state, reloadAll);
}
