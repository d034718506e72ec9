import { vi } from "vitest";

const START = Date.UTC(2025, 0, 15, 12);
const MAX_WAIT = 60_000;
const QUIET_TURNS = 3;

/** Lets pending promises settle, without advancing the test clock. */
async function settle(): Promise<void> {
  for (let turn = 0; turn < QUIET_TURNS; turn += 1) {
    await new Promise((resolve) => setImmediate(resolve));
  }
}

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

  /** Waits for files and modules. They load in real time, so the test clock doesn't have to advance. */
  async untilLoaded(condition: () => boolean): Promise<void> {
    while (!condition()) {
      await settle();
    }
  },

  async until(condition: () => boolean): Promise<void> {
    const deadline = Date.now() + MAX_WAIT;
    await settle();
    while (!condition()) {
      if (Date.now() > deadline || vi.getTimerCount() === 0) {
        throw new Error(`The test clock gave up waiting for ${condition}`);
      }
      await vi.advanceTimersToNextTimerAsync();
      await settle();
    }
  },
};
