/*
 * Keeps a number that goes up before a task starts and down once it settles, so overlapping tasks
 * keep `isRunning` true until the last of them ends.
 */
import { makeObservable, observableRef, runInAction } from "mobx";

/** Counts running tasks. `isRunning` is observable. */
export class TaskCounter {
  private _count = 0;

  constructor() {
    makeObservable<this, "_count">(this, { _count: observableRef });
  }

  get isRunning(): boolean {
    return this._count > 0;
  }

  async run<T>(task: () => T | Promise<T>): Promise<T> {
    this._change(1);
    try {
      // Without `await`, `finally` would lower the count as soon as the task returned its promise.
      return await task();
    } finally {
      this._change(-1);
    }
  }

  private _change(change: number): void {
    runInAction(() => {
      this._count += change;
    });
  }
}
