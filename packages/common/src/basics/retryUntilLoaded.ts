import type { Disposer } from "./disposers";

/** Milliseconds. The delays get longer, to give a struggling server time to recover. */
const FIRST_DELAY = 3000;
const MAX_DELAY = 60_000;

/** Calls `load` until it returns true. */
export function retryUntilLoaded(load: () => Promise<boolean>): Disposer {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_DELAY;
  let isActive = true;
  const attempt = async () => {
    const isLoaded = await load();
    if (!isLoaded && isActive) {
      timer = setTimeout(attempt, pause);
      pause = Math.min(2 * pause, MAX_DELAY);
    }
  };
  void attempt();
  return () => {
    isActive = false;
    clearTimeout(timer);
  };
}
