import { createAtom } from "mobx";

class Ticker {
  private _now = 0;
  private _timer?: ReturnType<typeof setInterval>;
  private readonly _atom = createAtom(
    "TimeState",
    () => this._start(),
    () => clearInterval(this._timer),
  );

  constructor(private readonly _interval: number) {}

  get now(): number {
    return this._atom.reportObserved() ? this._now : Date.now();
  }

  private _start(): void {
    this._now = Date.now();
    this._timer = setInterval(() => {
      this._now = Date.now();
      this._atom.reportChanged();
    }, this._interval);
  }
}

/** The current time, for views and computed values that should update as time goes by. */
export class TimeStateImpl {
  private readonly _tickers = new Map<number, Ticker>();

  /**
   * Returns the current time. Observers re-run every `interval` milliseconds and get the time of the latest update. All
   * other callers get the exact time.
   */
  getNow(interval: number): number {
    let ticker = this._tickers.get(interval);
    if (!ticker) {
      ticker = new Ticker(interval);
      this._tickers.set(interval, ticker);
    }
    return ticker.now;
  }
}
