import { useRef, useState } from "react";

/**
 * Returns a function that runs `action`, unless an earlier call is still running. Also returns whether `action` is
 * running.
 */
export function useOneTaskAtATime<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
): [run: (...args: Args) => Promise<Result | undefined>, isRunning: boolean] {
  // Use a ref, because the user may press again before the next render.
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);
  const run = async (...args: Args) => {
    if (isBusy.current) {
      return undefined;
    }
    isBusy.current = true;
    setRunning(true);
    try {
      return await action(...args);
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };
  return [run, isRunning];
}
