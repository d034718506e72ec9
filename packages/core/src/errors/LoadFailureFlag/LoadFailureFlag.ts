import { CANCELLATION_ERROR, type Either, NETWORK_ERROR, TIMEOUT_ERROR } from "common";
import { action, makeObservable, observableRef } from "mobx";

/**
 * Turns `true` when the server hasn't answered in time, or has rejected a call that the screen can't do without. The
 * screen then offers to try again. Call `clear` whenever the screen starts to load. Otherwise, the flag stays `true`,
 * and the screen doesn't notice when loading fails again.
 */
export class LoadFailureFlag {
  private _failure?: "timeout" | "refusal" = undefined;

  /**
   * `getIsEmpty` returns whether the screen has nothing to show yet. If it's empty after a failed call, the user must
   * be able to try again, because otherwise the screen would seem to load forever.
   */
  constructor(private readonly getIsEmpty: () => boolean = () => false) {
    makeObservable<this, "_failure">(this, {
      _failure: observableRef,
      clear: action,
      follow: action,
    });
  }

  get isTimeoutError(): boolean {
    return this._failure !== undefined;
  }

  get isRefused(): boolean {
    return this._failure === "refusal";
  }

  clear(): void {
    this._failure = undefined;
  }

  /** Updates the flag after a load. Pass all results together, because each call overrides the previous one. */
  follow(...results: Either<unknown>[]): void {
    const failures = results.flatMap((result) => (result.success ? [] : result.left.kind));
    const isRefused = failures.some(needsManualRetry) && this.getIsEmpty();
    this._failure = failures.includes(TIMEOUT_ERROR) ? "timeout" : isRefused ? "refusal" : undefined;
  }
}

/**
 * Whether the user has to repeat the failed call. The app repeats a call automatically if it ended because the
 * connection was lost or the user opened another screen.
 */
function needsManualRetry(kind: PropertyKey): boolean {
  return kind !== NETWORK_ERROR && kind !== CANCELLATION_ERROR;
}
