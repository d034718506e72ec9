import { useRef, useState } from "react";

/** For what must not happen twice: while it runs, a second press does nothing. Tells whether it runs. */
export function useOneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, isRunning: boolean] {
  // A press may come before the next redraw.
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);
  const run = async (...args: Args) => {
    if (isBusy.current) {
      return;
    }
    isBusy.current = true;
    setRunning(true);
    try {
      await action(...args);
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };
  return [run, isRunning];
}
