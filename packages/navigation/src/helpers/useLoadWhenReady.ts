import type { Disposer } from "common";
import { useGetIsReadyToMakeRequests } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Loads when the screen is in view and the server can be asked, and again each time that becomes true anew. As soon
 * as it ends, the signal fires, and what `load` returned is called. A new `load` starts over, so memoise it.
 *
 * Gives the signal on show, for what the user starts himself. There is none while nothing can load.
 */
export function useLoadWhenReady(
  // biome-ignore lint/suspicious/noConfusingVoidType: most loads leave nothing to take down.
  load: (signal: AbortSignal) => Disposer | void,
): () => AbortSignal | undefined {
  const getIsReady = useGetIsReadyToMakeRequests();
  const getIsFocused = useNavigationGetIsFocused();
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
      () => getIsReady() && getIsFocused(),
      (canLoad) => {
        end();
        if (canLoad) {
          current.current = new AbortController();
          dispose = load(current.current.signal);
        }
      },
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      end();
    };
  }, [load, getIsReady, getIsFocused]);

  return useCallback(() => current.current?.signal, []);
}
