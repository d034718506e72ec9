import { CANCELLATION_ERROR, type Either, NETWORK_ERROR, TIMEOUT_ERROR } from "common";
import { action, makeObservable, observableRef } from "mobx";

/**
 * Turns true when the server did not answer in time, or refused what the screen can't do without: screens offer a retry
 * at that moment. A view model clears it whenever it starts to load, else a second failure in a row would go unnoticed.
 */
export class TimeoutFlag {
  private _failure?: "timeout" | "refusal" = undefined;

  /** `getIsEmpty` tells that there is nothing to show. Without a way to try again the screen would seem to load for ever. */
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

  /** Takes the outcomes of one step of loading. */
  follow(...results: Either<unknown>[]): void {
    const failures = results.flatMap((result) => (result.success ? [] : result.left.kind));
    const isRefused = failures.some(needsManualRetry) && this.getIsEmpty();
    this._failure = failures.includes(TIMEOUT_ERROR) ? "timeout" : isRefused ? "refusal" : undefined;
  }
}

/** What a lost connection or a visit to another screen ended loads again by itself. */
function needsManualRetry(kind: PropertyKey): boolean {
  return kind !== NETWORK_ERROR && kind !== CANCELLATION_ERROR;
}
