import { useEffect, useState } from "react";

/** Turns true when the view has been there for so many milliseconds. */
export function useIsLong(duration: number): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return isLong;
}
