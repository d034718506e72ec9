import { useEffect, useRef, useState } from "react";

const SECOND = 1000;

/** Gives the seconds that are left, also after the user has been away. `onEnd` is called a second after the last one. */
export function useCountdown(seconds = 0, onEnd?: () => void): number {
  const [left, setLeft] = useState(seconds);
  const latestOnEnd = useRef(onEnd);
  latestOnEnd.current = onEnd;
  useEffect(() => {
    setLeft(seconds);
    if (seconds <= 0) {
      return;
    }
    const start = Date.now();
    const ticker = setInterval(() => {
      const next = seconds - Math.round((Date.now() - start) / SECOND);
      setLeft(Math.max(next, 0));
      if (next < 0) {
        clearInterval(ticker);
        latestOnEnd.current?.();
      }
    }, SECOND);
    return () => clearInterval(ticker);
  }, [seconds]);
  return left;
}
