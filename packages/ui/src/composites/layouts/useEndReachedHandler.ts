import { type Disposer, retryUntilLoaded } from "common";
import { useCallback, useEffect, useRef } from "react";
import type { ViewToken } from "react-native";

/** The distance from the last row at which `onEndReached` is called, as a multiple of the number of visible rows. */
const DISTANCE = 2;

/**
 * Returns a handler for changes of the visible rows. It calls `onEndReached` when the last row is near.
 *
 * The list's own `onEndReached` isn't called if the user scrolls to the end faster than the rows are rendered, so
 * nothing would load until they scroll back. It also doesn't retry a failed load while the user is waiting at the end.
 */
export function useEndReachedHandler(
  count: number,
  onEndReached: (() => unknown) | undefined,
): (change: { viewableItems: ViewToken[] }) => void {
  const latest = useRef({ count, onEndReached });
  useEffect(() => {
    latest.current = { count, onEndReached };
  });
  const stopLoading = useRef<Disposer>(undefined);
  useEffect(() => () => stopLoading.current?.(), []);
  // Lists don't allow this function to change, so it reads the latest values from a ref.
  return useCallback(({ viewableItems }) => {
    const lastIndex = viewableItems.at(-1)?.index ?? -1;
    const isNear = () => lastIndex + DISTANCE * viewableItems.length >= latest.current.count;
    stopLoading.current?.();
    stopLoading.current = retryUntilLoaded(
      async () => !isNear() || (await latest.current.onEndReached?.()) !== false,
    );
  }, []);
}
