import { useCallback, useEffect, useRef } from "react";
import type { ViewToken } from "react-native";

/** Screens between the reader and the last row. */
const DISTANCE = 2;

/**
 * Tells from the rows in view when the last one is near. The list's own `onEndReached` is silent when somebody scrolls
 * to the end faster than the rows are drawn: nothing would load until he scrolls back.
 */
export function useEndReached(
  count: number,
  onEndReached: (() => unknown) | undefined,
): (change: { viewableItems: ViewToken[] }) => void {
  const latest = useRef({ count, onEndReached });
  useEffect(() => {
    latest.current = { count, onEndReached };
  });
  // Lists refuse another function later.
  return useCallback(({ viewableItems }) => {
    const lastIndex = viewableItems.at(-1)?.index;
    if (
      typeof lastIndex === "number" &&
      lastIndex + DISTANCE * viewableItems.length >= latest.current.count
    ) {
      latest.current.onEndReached?.();
    }
  }, []);
}
