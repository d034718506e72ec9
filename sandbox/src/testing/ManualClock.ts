/*
 * Keeps the time and the pending timers in memory, so that advance can run callbacks in due order
 * without any real waiting.
 */
import type { Clock } from "../clock";

/** A clock that only moves when a test moves it. */
export class ManualClock implements Clock {
  private time = Date.parse("2024-03-05T12:00:00.000Z");
  private timers: { at: number; callback: () => void }[] = [];

  now(): number {
    return this.time;
  }

  setTimeout(callback: () => void, ms: number): unknown {
    const timer = { at: this.time + ms, callback };
    this.timers.push(timer);
    return timer;
  }

  clearTimeout(handle: unknown): void {
    this.timers = this.timers.filter((timer) => timer !== handle);
  }

  advance(ms: number): void {
    const end = this.time + ms;
    for (;;) {
      // Search again in each round, because a callback can set timers, too: during advance(1000),
      // one due after 500 ms can set another for 500 ms, and both run.
      const [next] = this.timers.filter(({ at }) => at <= end).sort((a, b) => a.at - b.at);
      if (!next) {
        break;
      }
      this.clearTimeout(next);
      this.time = Math.max(this.time, next.at);
      next.callback();
    }
    this.time = end;
  }
}
