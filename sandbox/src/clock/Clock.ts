/** The source of time and timers. Tests hand in one that they move. */
export interface Clock {
  now(): number;
  setTimeout(callback: () => void, ms: number): unknown;
  clearTimeout(handle: unknown): void;
}

/** The computer's clock. Its timers keep no process alive. */
export const realClock: Clock = {
  now: () => Date.now(),
  setTimeout(callback, ms) {
    const timer: unknown = setTimeout(callback, ms);
    // Browsers, and what imitates them, have plain numbers.
    if (timer instanceof Object && "unref" in timer && typeof timer.unref === "function") {
      timer.unref();
    }
    return timer;
  },
  clearTimeout: (handle) => clearTimeout(handle as NodeJS.Timeout),
};
