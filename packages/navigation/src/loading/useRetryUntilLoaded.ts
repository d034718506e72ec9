import { retryUntilLoaded } from "common";
import { useCallback } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

/**
 * Like `useLoadWhenReady`, but keeps retrying until `load` returns true. Use this for data that loads while the user is
 * doing something else, because the prompt of `useRetryAfterTimeout` would get in their way.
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
