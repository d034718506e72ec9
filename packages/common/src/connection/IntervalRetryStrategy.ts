import { makeObservable, observableRef, runInAction } from "mobx";
import { RouterImpl } from "../basics";

export const RETRY_STRATEGY_IDLE: unique symbol = Symbol("RETRY_STRATEGY_IDLE");
export const RETRY_STRATEGY_PENDING: unique symbol = Symbol("RETRY_STRATEGY_PENDING");
export type RetryStatus = typeof RETRY_STRATEGY_IDLE | typeof RETRY_STRATEGY_PENDING;

export const RETRY_STRATEGY_SUCCEEDED: unique symbol = Symbol("RETRY_STRATEGY_SUCCEEDED");
export const RETRY_STRATEGY_CANCELED: unique symbol = Symbol("RETRY_STRATEGY_CANCELED");
export const RETRY_STRATEGY_GAVE_UP: unique symbol = Symbol("RETRY_STRATEGY_GAVE_UP");
export type RetryResult =
  typeof RETRY_STRATEGY_SUCCEEDED | typeof RETRY_STRATEGY_CANCELED | typeof RETRY_STRATEGY_GAVE_UP;

export const ATTEMPT_RESULT_TRY_AGAIN: unique symbol = Symbol("ATTEMPT_RESULT_TRY_AGAIN");
export const ATTEMPT_RESULT_DONE: unique symbol = Symbol("ATTEMPT_RESULT_DONE");
export type AttemptResult = typeof ATTEMPT_RESULT_TRY_AGAIN | typeof ATTEMPT_RESULT_DONE;

interface Run {
  readonly startedAt: number;
  attempts: number;
  /** Ends the current attempt or the pause after it. */
  timer?: ReturnType<typeof setTimeout>;
}

/** Repeats an attempt until it succeeds, or gives up after a while. */
export class IntervalRetryStrategyImpl {
  readonly state = new RouterImpl<{ [S in RetryStatus]: [result?: RetryResult] }>();
  private _latestStatus: RetryStatus = RETRY_STRATEGY_IDLE;
  private _latestResult?: RetryResult;
  private _previousResult?: RetryResult;
  private _run?: Run;

  /**
   * `_limit` is how long one attempt may take, and `_pause` is the time between attempts, both in milliseconds. The
   * strategy gives up after `_count` attempts. If these fail quickly, it keeps trying until `_limit` has passed,
   * because a phone may take a few seconds to find its network.
   */
  constructor(
    _root: unknown,
    private readonly _source: { attempt(): Promise<AttemptResult> },
    private readonly _limit: number,
    private readonly _pause: number,
    private readonly _count: number,
  ) {
    makeObservable<this, "_latestStatus" | "_latestResult" | "_previousResult">(this, {
      _latestStatus: observableRef,
      _latestResult: observableRef,
      _previousResult: observableRef,
    });
  }

  get latestStatus(): RetryStatus {
    return this._latestStatus;
  }

  get latestResult(): RetryResult | undefined {
    return this._latestResult;
  }

  get previousResult(): RetryResult | undefined {
    return this._previousResult;
  }

  start(): void {
    if (this._run) {
      return;
    }
    const run = { startedAt: Date.now(), attempts: 0 };
    this._run = run;
    runInAction(() => {
      this._latestStatus = RETRY_STRATEGY_PENDING;
      this.state.send(RETRY_STRATEGY_PENDING);
    });
    // An observer of the new status may have stopped the run already.
    if (this._run === run) {
      this._attempt(run);
    }
  }

  stop(): void {
    if (this._run) {
      this._finish(RETRY_STRATEGY_CANCELED);
    }
  }

  /** Cancels a run in progress. Unlike `stop`, this doesn't record a result. */
  revertPending(): void {
    if (this._run) {
      this._goIdle();
    }
  }

  /** Clears all results and cancels a run in progress. */
  reset(): void {
    runInAction(() => {
      this._latestResult = undefined;
      this._previousResult = undefined;
      this.revertPending();
    });
  }

  private _attempt(run: Run): void {
    run.attempts += 1;
    let isAnswered = false;
    const answer = (result: AttemptResult) => {
      const hasGivenUp = !this._run && this._latestResult === RETRY_STRATEGY_GAVE_UP;
      if (result === ATTEMPT_RESULT_DONE && (this._run === run || hasGivenUp)) {
        // Accept a late success, even after giving up. For example, a connection may only open once the phone has
        // reception again.
        this._finish(RETRY_STRATEGY_SUCCEEDED);
      } else if (this._run === run && !isAnswered) {
        isAnswered = true;
        clearTimeout(run.timer);
        this._onFailure(run);
      }
    };
    run.timer = setTimeout(() => answer(ATTEMPT_RESULT_TRY_AGAIN), this._limit);
    void this._runAttempt().then(answer);
  }

  private async _runAttempt(): Promise<AttemptResult> {
    try {
      return await this._source.attempt();
    } catch {
      return ATTEMPT_RESULT_TRY_AGAIN;
    }
  }

  private _onFailure(run: Run): void {
    if (run.attempts >= this._count && Date.now() - run.startedAt >= this._limit) {
      this._finish(RETRY_STRATEGY_GAVE_UP);
    } else {
      run.timer = setTimeout(() => this._attempt(run), this._pause);
    }
  }

  private _finish(result: RetryResult): void {
    runInAction(() => {
      this._previousResult = this._latestResult;
      this._latestResult = result;
      this._goIdle(result);
    });
  }

  private _goIdle(...result: [RetryResult?]): void {
    clearTimeout(this._run?.timer);
    this._run = undefined;
    // Notify listeners inside the action. Reactions to the new status run after it, and could start another run.
    runInAction(() => {
      this._latestStatus = RETRY_STRATEGY_IDLE;
      this.state.send(RETRY_STRATEGY_IDLE, ...result);
    });
  }
}
