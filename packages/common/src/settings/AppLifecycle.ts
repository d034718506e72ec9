/*
 * Holds an observable flag that starts out false; `markStarted` sets it, and nothing here resets
 * it.
 */
import { action, makeObservable, observableRef } from "mobx";

export class AppLifecycle {
  private _isStarted = false;

  constructor() {
    makeObservable<this, "_isStarted">(this, { _isStarted: observableRef, markStarted: action });
  }

  get isStarted(): boolean {
    return this._isStarted;
  }

  markStarted(): void {
    this._isStarted = true;
  }
}
