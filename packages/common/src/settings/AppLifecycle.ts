import { action, makeObservable, observableRef } from "mobx";
import type { Disposer } from "../basics";

/** Milliseconds. After this, a static splash screen looks like a frozen app. */
const SLOW_START_DELAY = 2000;

export class AppLifecycle {
  private _isStarted = false;
  private _isStartSlow = false;

  constructor() {
    makeObservable<this, "_isStarted" | "_isStartSlow" | "_markSlow">(this, {
      _isStarted: observableRef,
      _isStartSlow: observableRef,
      markStarted: action,
      _markSlow: action,
    });
  }

  get isStarted(): boolean {
    return this._isStarted;
  }

  /**
   * Turns `true` after `SLOW_START_DELAY`, even if the app has already started. If the app is still starting at that
   * point, the user needs to see some progress.
   */
  get isStartSlow(): boolean {
    return this._isStartSlow;
  }

  markStarted(): void {
    this._isStarted = true;
  }

  subscribe(): Disposer {
    const timer = setTimeout(() => this._markSlow(), SLOW_START_DELAY);
    return () => clearTimeout(timer);
  }

  private _markSlow(): void {
    this._isStartSlow = true;
  }
}
