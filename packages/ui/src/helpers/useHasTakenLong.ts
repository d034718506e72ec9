import { useEffect, useState } from "react";

/**
 * Whether `isActive` has been true for `duration` milliseconds. Without `isActive`, the time starts when the view is
 * mounted.
 */
export function useHasTakenLong(duration: number, isActive = true): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (isActive) {
      const timer = setTimeout(() => setIsLong(true), duration);
      return () => {
        clearTimeout(timer);
        setIsLong(false);
      };
    }
  }, [duration, isActive]);
  return isActive && isLong;
}
