import { type Disposer, wrap } from "common";
import type { BootSplash } from "core";
import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";
import { makeObservable, observable, runInAction } from "mobx";

/** Else the system takes its picture away with the app's first view, which is still empty. */
export function keepBootSplash(): void {
  void wrap(preventAutoHideAsync);
}

/** Takes the system's picture away as soon as the app can draw its own. */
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
    // The app's own splash waits for this one: it must not wait for ever.
    await wrap(hideAsync);
    runInAction(() => {
      this.completed = true;
    });
  }
}
