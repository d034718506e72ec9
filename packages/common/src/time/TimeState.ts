import { createAtom } from "mobx";

/** Milliseconds. With a longer delay, `setTimeout` fires immediately. */
const MAX_TIMER_DELAY = 2 ** 31 - 1;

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

  /** Whether the moment has passed. Observers re-run as soon as it has. */
  hasPassed(moment: number): boolean {
    const left = moment - Date.now();
    const isAhead = left > 0;
    if (isAhead) {
      let timer: ReturnType<typeof setTimeout>;
      const atom = createAtom(
        "TimeState",
        () => {
          timer = setTimeout(() => atom.reportChanged(), Math.min(left, MAX_TIMER_DELAY));
        },
        () => clearTimeout(timer),
      );
      atom.reportObserved();
    }
    return !isAhead;
  }
}
