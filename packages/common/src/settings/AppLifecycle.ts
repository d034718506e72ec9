import { action, makeObservable, observableRef } from "mobx";
import type { Disposer } from "../basics";

/** Milliseconds. After that a picture that stands still looks like an app that does. */
const LONGEST_STILLNESS = 2000;

/** How far the start of the app has come. */
export class AppLifecycle {
  private _isStarted = false;
  private _isStartLong = false;

  constructor() {
    makeObservable<this, "_isStarted" | "_isStartLong" | "_markLong">(this, {
      _isStarted: observableRef,
      _isStartLong: observableRef,
      markStarted: action,
      _markLong: action,
    });
  }

  get isStarted(): boolean {
    return this._isStarted;
  }

  /** Whoever still waits for the first screen now wants a sign of life. */
  get isStartLong(): boolean {
    return this._isStartLong;
  }

  markStarted(): void {
    this._isStarted = true;
  }

  subscribe(): Disposer {
    const timer = setTimeout(() => this._markLong(), LONGEST_STILLNESS);
    return () => clearTimeout(timer);
  }

  private _markLong(): void {
    this._isStartLong = true;
  }
}
