import { action, makeObservable, observable, observableRef, when } from "mobx";
import { batchDisposers, type Disposer, type RouterImpl } from "../basics";

export const APP_WINDOW_ACTIVE: unique symbol = Symbol("APP_WINDOW_ACTIVE");
export const APP_WINDOW_INACTIVE: unique symbol = Symbol("APP_WINDOW_INACTIVE");
export const APP_WINDOW_BACKGROUND: unique symbol = Symbol("APP_WINDOW_BACKGROUND");
export const APP_WINDOW_FOCUS: unique symbol = Symbol("APP_WINDOW_FOCUS");
export const APP_WINDOW_BLUR: unique symbol = Symbol("APP_WINDOW_BLUR");

export interface AppWindowEvents {
  [APP_WINDOW_ACTIVE]: [];
  [APP_WINDOW_INACTIVE]: [];
  [APP_WINDOW_BACKGROUND]: [];
  [APP_WINDOW_FOCUS]: [];
  [APP_WINDOW_BLUR]: [];
}

export type AppWindowStatus =
  typeof APP_WINDOW_ACTIVE | typeof APP_WINDOW_INACTIVE | typeof APP_WINDOW_BACKGROUND;

/** Whether the app is in the foreground and has focus. */
export class AppWindowStateService {
  status: AppWindowStatus = APP_WINDOW_ACTIVE;
  isFocused = true;

  constructor(
    private readonly root: {
      readonly appWindow: {
        readonly status?: AppWindowStatus;
        readonly updates: RouterImpl<AppWindowEvents>;
      };
    },
  ) {
    makeObservable<this, "_setStatus" | "_setFocused">(this, {
      status: observableRef,
      isFocused: observable,
      _setStatus: action,
      _setFocused: action,
    });
  }

  /** Whether the app is in the foreground. */
  get isActive(): boolean {
    return this.status === APP_WINDOW_ACTIVE;
  }

  get isInBackground(): boolean {
    return this.status === APP_WINDOW_BACKGROUND;
  }

  subscribe(): Disposer {
    const { status, updates } = this.root.appWindow;
    // Start with the current status, because the system only reports changes.
    this._setStatus(status ?? APP_WINDOW_ACTIVE);
    return batchDisposers(
      updates.listen(APP_WINDOW_ACTIVE, () => this._setStatus(APP_WINDOW_ACTIVE)),
      updates.listen(APP_WINDOW_INACTIVE, () => this._setStatus(APP_WINDOW_INACTIVE)),
      updates.listen(APP_WINDOW_BACKGROUND, () => this._setStatus(APP_WINDOW_BACKGROUND)),
      updates.listen(APP_WINDOW_FOCUS, () => this._setFocused(true)),
      updates.listen(APP_WINDOW_BLUR, () => this._setFocused(false)),
    );
  }

  /**
   * Waits until the app is in the foreground. In the background, it can't open other apps or web pages, although
   * Android reports success.
   */
  untilActive(): Promise<void> {
    return when(() => this.isActive);
  }

  private _setStatus(status: AppWindowStatus): void {
    this.status = status;
  }

  private _setFocused(isFocused: boolean): void {
    this.isFocused = isFocused;
  }
}
