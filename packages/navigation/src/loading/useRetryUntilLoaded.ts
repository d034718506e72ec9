import { retryUntilLoaded } from "common";
import { useCallback } from "react";
import { useLoadWhenReady } from "./useLoadWhenReady";

/**
 * Like `useLoadWhenReady`, but keeps retrying until `load` returns true. Use this where the prompt of
 * `useRetryPrompt` would get in the user's way.
 */
export function useRetryUntilLoaded(load: (signal: AbortSignal) => Promise<boolean>): void {
  useLoadWhenReady(useCallback((signal) => retryUntilLoaded(() => load(signal)), [load]));
}
