import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests, useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Keeps the data of a screen up to date. Calls `load` when the screen is visible and the app is connected, and again
 * after each reconnection, when the user comes back after a while, and when they change their base currencies. If
 * `load` does something that must only happen once, such as showing a prompt or requesting a code, it has to take care
 * of that.
 *
 * Before each further load, and as soon as loading isn't possible any more, the signal is aborted and the function that
 * `load` has returned is called. Memoize `load`, because the data is loaded again whenever the function changes.
 *
 * Returns a getter for the signal to use for loads that the user starts. This signal isn't aborted when the data is
 * reloaded, only when loading isn't possible any more. Until it is possible again, the getter returns `undefined`.
 *
 * Views next to the pages of the wide layout are always visible. They pass the current `page`, and load again when it
 * changes.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads have nothing to clean up.
  load: (signal: AbortSignal) => Disposer | void,
  page?: string,
): () => AbortSignal | undefined {
  const getIsReady = useGetIsReadyToMakeRequests();
  const getIsFocused = useNavigationGetIsFocused();
  const { accountStore, foregroundCheck } = useRoot();
  const visit = useRef<AbortController>(undefined);

  useEffect(() => {
    let endLoad: Disposer | undefined;
    const startLoad = () => {
      const controller = new AbortController();
      const dispose = load(controller.signal);
      return () => {
        controller.abort();
        dispose?.();
      };
    };
    const follow = (occasion: string | undefined) => {
      endLoad?.();
      if (occasion === undefined) {
        visit.current?.abort();
        visit.current = undefined;
        endLoad = undefined;
      } else {
        visit.current ??= new AbortController();
        endLoad = startLoad();
      }
    };
    const stopWatching = reaction(
      () => {
        const { base_crypto, base_fiat } = accountStore.account ?? {};
        return getIsReady() && (page !== undefined || getIsFocused())
          ? [foregroundCheck.reloadCount, base_crypto, base_fiat].join()
          : undefined;
      },
      follow,
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      follow(undefined);
    };
  }, [load, page, getIsReady, getIsFocused, accountStore, foregroundCheck]);

  return useCallback(() => visit.current?.signal, []);
}
