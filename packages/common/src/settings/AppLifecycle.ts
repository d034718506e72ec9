import { action, makeObservable, observableRef } from "mobx";
import type { Disposer } from "../basics";

/** Milliseconds. After this, a static splash screen looks like a frozen app. */
const SLOW_START_DELAY = 2000;

/** Tracks the start of the app. */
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

  /** Whether the start takes so long that the user needs to see some progress. */
  get isStartLong(): boolean {
    return this._isStartLong;
  }

  markStarted(): void {
    this._isStarted = true;
  }

  subscribe(): Disposer {
    const timer = setTimeout(() => this._markLong(), SLOW_START_DELAY);
    return () => clearTimeout(timer);
  }

  private _markLong(): void {
    this._isStartLong = true;
  }
}
