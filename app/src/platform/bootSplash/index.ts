import { type Disposer, withTimeout, wrap } from "common";
import type { BootSplash } from "core";
import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";
import { makeObservable, observable, runInAction } from "mobx";

/**
 * Keeps the system's splash screen visible. Otherwise, the system would hide it as soon as the app renders its first
 * view, which is still empty.
 */
export function keepBootSplashVisible(): void {
  void wrap(preventAutoHideAsync);
}

/** How long the app's own splash screen waits for the system's splash screen to disappear, in milliseconds. */
const MAX_WAIT = 1000;

/** Hides the system's splash screen as soon as the app can show its own. */
export class BootSplashService implements BootSplash {
  completed = false;

  constructor(_root: unknown) {
    makeObservable(this, { completed: observable });
  }

  subscribe(): Disposer {
    void this._hide();
    return () => {};
  }

  private async _hide(): Promise<void> {
    await wrap(() => withTimeout(hideAsync(), MAX_WAIT));
    runInAction(() => {
      this.completed = true;
    });
  }
}
