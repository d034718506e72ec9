import { retryUntilLoaded } from "common";
import { useCallback } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

/**
 * Loads as `useLoadWhenReady` does, and tries again by itself as long as `load` says that there is nothing to show. For
 * what stands beside other things that the user does: the question of `useRetryAfterTimeout` would cover them.
 */
export function useRetryUntilLoaded(
  load: (signal: AbortSignal) => Promise<boolean>,
  page?: string,
): () => AbortSignal | undefined {
  return useLoadWhenReady(
    useCallback((signal) => retryUntilLoaded(() => load(signal)), [load]),
    page,
  );
}
