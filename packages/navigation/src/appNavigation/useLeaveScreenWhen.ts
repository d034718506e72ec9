import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/**
 * Calls `leave` as soon as `isDue` is true and no other screen is on top. The call is slightly delayed, because the
 * layout may just have changed, and the new layout can't navigate until it has taken over the navigation state.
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
