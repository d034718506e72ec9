import { useEffect, useRef, useState } from "react";

const SECOND = 1000;

/**
 * Returns the remaining seconds, which are correct even after the app was in the background. Calls `onEnd` one second
 * after the countdown has reached 0.
 */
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
