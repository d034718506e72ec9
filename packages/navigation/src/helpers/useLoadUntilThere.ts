import { useCallback } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

const PAUSE = 3000;

/**
 * Loads as `useLoadWhenReady` does, and tries again by itself as long as `load` says that there is nothing to show. For
 * what stands beside other things that the user does: the question of `useRetryAfterTimeout` would cover them.
 */
export function useLoadUntilThere(load: (signal: AbortSignal) => Promise<boolean>): void {
  useLoadWhenReady(
    useCallback(
      (signal) => {
        let timer: ReturnType<typeof setTimeout> | undefined;
        const attempt = async () => {
          const isThere = await load(signal);
          if (!isThere && !signal.aborted) {
            timer = setTimeout(attempt, PAUSE);
          }
        };
        void attempt();
        return () => clearTimeout(timer);
      },
      [load],
    ),
  );
}
