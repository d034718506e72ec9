import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests, useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Keeps the data of a screen up to date. Calls `load` when the screen is visible and the app is connected, and again
 * after each reconnection, when the user changes their base currencies, and whenever `connectionCheck` reloads the
 * screens, such as when the user returns to the app after a while. If `load` does something that must only happen once,
 * such as showing a prompt or requesting a code, `load` itself has to prevent repetitions.
 *
 * `load` receives a signal, and can return a function that cleans up. Before the next load, and as soon as the screen
 * is hidden or the connection is lost, the signal is aborted and the clean-up function is called. Memoize `load`,
 * because the data is loaded again whenever `load` changes.
 *
 * If the user starts a load themselves, for example by pulling down a list, call the returned function to get a signal
 * for it. This signal stays valid when `load` runs again, and is aborted when the screen is hidden, the connection is
 * lost, or `load` or `page` changes. The function returns `undefined` while the screen can't load data.
 *
 * In the wide layout, some views are next to the pages and always visible. They pass the current `page`, so that they
 * load again when the page changes.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads have nothing to clean up.
  load: (signal: AbortSignal) => Disposer | void,
  page?: string,
): () => AbortSignal | undefined {
  const getIsReady = useGetIsReadyToMakeRequests();
  const getIsFocused = useNavigationGetIsFocused();
  const { accountStore, connectionCheck } = useRoot();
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
          ? [connectionCheck.reloadCount, base_crypto, base_fiat].join()
          : undefined;
      },
      follow,
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      follow(undefined);
    };
  }, [load, page, getIsReady, getIsFocused, accountStore, connectionCheck]);

  return useCallback(() => visit.current?.signal, []);
}
