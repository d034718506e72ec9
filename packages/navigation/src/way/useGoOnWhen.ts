import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/**
 * Leads on by itself once that is due. Under a screen that the user has opened since it waits until he is back. When the
 * window has just been turned it waits a moment: the new layout takes no other state while it takes over the old one's.
 */
export function useGoOnWhen(isDue: boolean, goOn: () => void): void {
  const latest = useRef(goOn);
  latest.current = goOn;
  const isNow = useIsFocused() && isDue;
  useEffect(() => {
    if (isNow) {
      const timer = setTimeout(() => latest.current());
      return () => clearTimeout(timer);
    }
  }, [isNow]);
}
