import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests, useRoot } from "core";
import { reaction } from "mobx";
import { useEffect } from "react";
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
 * In the wide layout, some views are next to the pages and always visible. They pass the current `page`, so that they
 * load again when the page changes.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads have nothing to clean up.
  load: (signal: AbortSignal) => Disposer | void,
  page?: string,
): void {
  const getIsReady = useGetIsReadyToMakeRequests();
  const getIsFocused = useNavigationGetIsFocused();
  const { accountStore, connectionCheck } = useRoot();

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
    const stopWatching = reaction(
      () => {
        const { base_crypto, base_fiat } = accountStore.account ?? {};
        return getIsReady() && (page !== undefined || getIsFocused())
          ? [connectionCheck.reloadCount, base_crypto, base_fiat].join()
          : undefined;
      },
      (occasion) => {
        endLoad?.();
        endLoad = occasion === undefined ? undefined : startLoad();
      },
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      endLoad?.();
    };
  }, [load, page, getIsReady, getIsFocused, accountStore, connectionCheck]);
}
