import { useEffect, useRef } from "react";

/**
 * Leads on as soon as `isDone`. If it is when the window has just been turned, a little later: the new layout takes no
 * other state while it takes over that of the old one.
 */
export function useGoOnWhen(isDone: boolean, goOn: () => void): void {
  const latest = useRef(goOn);
  latest.current = goOn;
  useEffect(() => {
    if (isDone) {
      const timer = setTimeout(() => latest.current());
      return () => clearTimeout(timer);
    }
  }, [isDone]);
}
