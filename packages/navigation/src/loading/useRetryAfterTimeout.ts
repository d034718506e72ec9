import { useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect } from "react";

/** Offers the user to load again whenever the server did not answer in time. */
export function useRetryAfterTimeout(
  state: { readonly isTimeoutError: boolean },
  reload: () => unknown,
): void {
  const { rpcTimeoutErrorVisibility } = useRoot();
  useEffect(
    () =>
      reaction(
        () => state.isTimeoutError,
        (isTimeoutError) => {
          if (isTimeoutError) {
            rpcTimeoutErrorVisibility.registerAction(reload);
          }
        },
      ),
    [state, reload, rpcTimeoutErrorVisibility],
  );
}

/** The same for a screen about the user's wallets, which are loaded anew before it. */
export function useRetryWithWallets(
  state: { readonly isTimeoutError: boolean },
  reload: () => Promise<unknown>,
): void {
  const { walletsState } = useRoot();
  const reloadAll = useCallback(async () => {
    await walletsState.refresh();
    await reload();
  }, [walletsState, reload]);
  useRetryAfterTimeout(state, reloadAll);
}
