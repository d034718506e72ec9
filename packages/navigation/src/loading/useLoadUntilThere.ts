import { useCallback } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

/** Milliseconds. Each pause is twice as long as the one before: a server in trouble gets time. */
const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 60_000;

/**
 * Loads as `useLoadWhenReady` does, and tries again by itself as long as `load` says that there is nothing to show. For
 * what stands beside other things that the user does: the question of `useRetryAfterTimeout` would cover them.
 */
export function useLoadUntilThere(load: (signal: AbortSignal) => Promise<boolean>): void {
  useLoadWhenReady(
    useCallback(
      (signal) => {
        let timer: ReturnType<typeof setTimeout> | undefined;
        let pause = FIRST_PAUSE;
        const attempt = async () => {
          const isThere = await load(signal);
          if (!isThere && !signal.aborted) {
            timer = setTimeout(attempt, pause);
            pause = Math.min(2 * pause, LONGEST_PAUSE);
          }
        };
        void attempt();
        return () => clearTimeout(timer);
      },
      [load],
    ),
  );
}
