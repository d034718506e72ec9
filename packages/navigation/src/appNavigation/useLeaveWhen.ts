import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/**
 * Leaves the screen automatically as soon as `isDue` is true. If the user has opened another screen on top, it waits
 * until they are back. It also waits a moment after a change of layout, because the new layout can't navigate while it
 * takes over the old one's state.
 */
export function useLeaveWhen(isDue: boolean, leave: () => void): void {
  const latest = useRef(leave);
  latest.current = leave;
  const isNow = useIsFocused() && isDue;
  useEffect(() => {
    if (isNow) {
      const timer = setTimeout(() => latest.current());
      return () => clearTimeout(timer);
    }
  }, [isNow]);
}
