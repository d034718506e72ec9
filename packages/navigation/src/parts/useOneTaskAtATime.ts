import { useRef, useState } from "react";

/** For what must not happen twice: while it runs, a second press does nothing. Tells whether it runs. */
export function useOneTaskAtATime<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
): [run: (...args: Args) => Promise<Result | undefined>, isRunning: boolean] {
  // A press may come before the next redraw.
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
