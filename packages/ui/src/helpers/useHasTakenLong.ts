import { useEffect, useState } from "react";

/** Turns true when something has lasted for so many milliseconds: the view itself, unless `isSo` says what. */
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
