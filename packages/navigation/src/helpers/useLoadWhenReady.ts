import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests, useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Keeps what a screen shows current: loads when the screen is in view and the server can be asked, and again after each
 * reconnection and each return of the user. What must happen once only, a question or a code, has to see to that itself.
 *
 * As soon as nothing can load any more, the signal fires. What `load` returned is called then, and before each further
 * load. A new `load` starts over, so memoise it.
 *
 * Gives the signal on show, for what the user loads himself. There is none while nothing can load.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads leave nothing to take down.
  load: (signal: AbortSignal) => Disposer | void,
): () => AbortSignal | undefined {
  const getIsReady = useGetIsReadyToMakeRequests();
  const getIsFocused = useNavigationGetIsFocused();
  const { returnCheck } = useRoot();
  const current = useRef<AbortController>(undefined);

  useEffect(() => {
    // biome-ignore lint/suspicious/noConfusingVoidType: as above.
    let dispose: Disposer | void;
    const end = () => {
      current.current?.abort();
      current.current = undefined;
      dispose?.();
      dispose = undefined;
    };
    const stopWatching = reaction(
      () => (getIsReady() && getIsFocused() ? returnCheck.returns : undefined),
      (returns) => {
        if (returns === undefined) {
          end();
          return;
        }
        dispose?.();
        // After a return the signal stays: the user may have begun something meanwhile.
        current.current ??= new AbortController();
        dispose = load(current.current.signal);
      },
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      end();
    };
  }, [load, getIsReady, getIsFocused, returnCheck]);

  return useCallback(() => current.current?.signal, []);
}
