import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests, useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Keeps what a screen shows current: loads when the screen is in view and the server can be asked, and again after each
 * reconnection, each return of the user and each change of the currencies that he counts in. What must happen once only,
 * a question or a code, has to see to that itself.
 *
 * Before each further load, and as soon as nothing can load any more, the signal fires, and what `load` returned is
 * called. A new `load` starts over, so memoise it.
 *
 * Gives a signal for what the user loads himself, which outlasts his returns. There is none while nothing can load.
 *
 * What stands beside the pages of the wide layout is always in view. It names the `page`, and loads again with the next.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads leave nothing to take down.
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
