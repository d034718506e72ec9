import { vi } from "vitest";

const START = Date.UTC(2025, 0, 15, 12);
const STEP = 10;
const LONGEST_WAIT = 60_000;
/** Answers of the sandbox take some turns: its signatures are made on another thread. */
const QUIET_TURNS = 20;

export const testClock = {
  start(): void {
    vi.useFakeTimers({
      now: START,
      toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "Date"],
    });
  },

  stop(): void {
    vi.useRealTimers();
  },

  async tick(ms: number): Promise<void> {
    await settle();
    await vi.advanceTimersByTimeAsync(ms);
    await settle();
  },

  /** For what needs no time, only its turn: files that are read, modules that are loaded. */
  async untilLoaded(condition: () => boolean): Promise<void> {
    while (!condition()) {
      await settle();
    }
  },

  async until(condition: () => boolean): Promise<void> {
    await settle();
    for (let waited = 0; !condition(); waited += STEP) {
      if (waited > LONGEST_WAIT) {
        throw new Error(`Waited for a minute of the app's time in vain: ${condition}`);
      }
      await testClock.tick(STEP);
    }
  },
};

async function settle(): Promise<void> {
  for (let turn = 0; turn < QUIET_TURNS; turn += 1) {
    await new Promise((resolve) => setImmediate(resolve));
  }
}
