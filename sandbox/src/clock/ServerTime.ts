import type { Clock } from "./Clock";

const MAX_TIMEOUT = 2 ** 31 - 1;

interface Task {
  at: number;
  run: () => void;
}

/** The server's clock, which can be set ahead of the real time. Also runs scheduled tasks when they are due. */
export class ServerTime {
  private offset = 0;
  private tasks: Task[] = [];
  private alarm: unknown;

  constructor(readonly clock: Clock) {}

  now(): number {
    return this.clock.now() + this.offset;
  }

  /** Sets how far the server's time is ahead, and immediately runs all tasks that become due. */
  setOffset(ms: number): void {
    this.offset = ms;
    this.runDue();
  }

  schedule(at: number, run: () => void): void {
    this.tasks.push({ at, run });
    this.tasks.sort((a, b) => a.at - b.at);
    this.setAlarm();
  }

  clear(): void {
    this.offset = 0;
    this.tasks = [];
    this.setAlarm();
  }

  private runDue(): void {
    while (this.tasks[0] && this.tasks[0].at <= this.now()) {
      this.tasks.shift()?.run();
    }
    this.setAlarm();
  }

  private setAlarm(): void {
    if (this.alarm !== undefined) {
      this.clock.clearTimeout(this.alarm);
      this.alarm = undefined;
    }
    const next = this.tasks[0];
    if (next) {
      const wait = Math.min(Math.max(0, next.at - this.now()), MAX_TIMEOUT);
      this.alarm = this.clock.setTimeout(() => this.runDue(), wait);
    }
  }
}
