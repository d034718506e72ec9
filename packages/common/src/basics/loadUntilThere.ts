import type { Disposer } from "./disposers";

/** Milliseconds. Each pause is twice as long as the one before: a server in trouble gets time. */
const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 60_000;

/** Loads, and tries again as long as `load` says that something is missing. */
export function loadUntilThere(load: () => Promise<boolean>): Disposer {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_PAUSE;
  let isWanted = true;
  const attempt = async () => {
    const isThere = await load();
    if (!isThere && isWanted) {
      timer = setTimeout(attempt, pause);
      pause = Math.min(2 * pause, LONGEST_PAUSE);
    }
  };
  void attempt();
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
}
