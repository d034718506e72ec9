import { type Disposer, withTimeout, wrap } from "common";
import type { BootSplash } from "core";
import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";
import { makeObservable, observable, runInAction } from "mobx";

/** Else the system takes its picture away with the app's first view, which is still empty. */
export function keepBootSplash(): void {
  void wrap(preventAutoHideAsync);
}

/** The app's own splash waits for this: it must not wait for ever. */
const MAX_WAIT = 1000;

export async function hideBootSplash(): Promise<void> {
  await wrap(() => withTimeout(hideAsync(), MAX_WAIT));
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
    await hideBootSplash();
    runInAction(() => {
      this.completed = true;
    });
  }
}
