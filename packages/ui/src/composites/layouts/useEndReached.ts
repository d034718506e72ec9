import { type Disposer, retryUntilLoaded } from "common";
import { useCallback, useEffect, useRef } from "react";
import type { ViewToken } from "react-native";

/** Screens between the reader and the last row. */
const DISTANCE = 2;

/**
 * Tells from the rows in view when the last one is near. The list's own `onEndReached` is silent when somebody scrolls
 * to the end faster than the rows are drawn: nothing would load until he scrolls back. Nor does it ask again for rows
 * that did not come, though he waits for them.
 */
export function useEndReached(
  count: number,
  onEndReached: (() => unknown) | undefined,
): (change: { viewableItems: ViewToken[] }) => void {
  const latest = useRef({ count, onEndReached });
  useEffect(() => {
    latest.current = { count, onEndReached };
  });
  const stopLoading = useRef<Disposer>(undefined);
  useEffect(() => () => stopLoading.current?.(), []);
  // Lists refuse another function later.
  return useCallback(({ viewableItems }) => {
    const lastIndex = viewableItems.at(-1)?.index ?? -1;
    const isNear = () => lastIndex + DISTANCE * viewableItems.length >= latest.current.count;
    stopLoading.current?.();
    stopLoading.current = retryUntilLoaded(
      async () => !isNear() || (await latest.current.onEndReached?.()) !== false,
    );
  }, []);
}
