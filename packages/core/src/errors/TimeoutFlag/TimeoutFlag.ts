import { type Either, TIMEOUT_ERROR } from "common";
import { action, makeObservable, observableRef } from "mobx";

/**
 * Turns true when the server did not answer in time: screens offer a retry at that moment. A view model clears
 * it whenever it starts to load, else a second time-out in a row would go unnoticed.
 */
export class TimeoutFlag {
  private _isTimeoutError = false;

  constructor() {
    makeObservable<this, "_isTimeoutError">(this, {
      _isTimeoutError: observableRef,
      clear: action,
      follow: action,
    });
  }

  get isTimeoutError(): boolean {
    return this._isTimeoutError;
  }

  clear(): void {
    this._isTimeoutError = false;
  }

  /** Takes the outcomes of one step of loading. */
  follow(...results: Either<unknown>[]): void {
    this._isTimeoutError = results.some((result) => !result.success && result.left.kind === TIMEOUT_ERROR);
  }
}
