import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/**
 * Leaves the screen automatically as soon as `isDue` is true. If the user has opened another screen on top, the hook
 * waits until they are back. It always waits a moment, because after a change of layout, the new layout can't navigate
 * until it has taken over the navigation state.
 */
export function useLeaveScreenWhen(isDue: boolean, leave: () => void): void {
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
