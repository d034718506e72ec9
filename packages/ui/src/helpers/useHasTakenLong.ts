import { useEffect, useState } from "react";

/**
 * Whether `isSo` has been true for `duration` milliseconds. Without `isSo`, the time starts when the view is mounted.
 */
export function useHasTakenLong(duration: number, isSo = true): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (isSo) {
      const timer = setTimeout(() => setIsLong(true), duration);
      return () => {
        clearTimeout(timer);
        setIsLong(false);
      };
    }
  }, [duration, isSo]);
  return isSo && isLong;
}
