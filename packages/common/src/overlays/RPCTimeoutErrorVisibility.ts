import { action, computed, makeObservable, observableRef } from "mobx";
import { reportUnexpectedError, TaskCounter } from "../basics";

type Reload = () => unknown;

/**
 * Shows a prompt to load the data again. The prompt blocks the app. It appears if the server hasn't answered in time,
 * or if it has rejected a request that a screen can't do without.
 */
export class RPCTimeoutErrorVisibilityImpl {
  private _reloads: readonly Reload[] = [];
  private readonly _runs = new TaskCounter();

  constructor() {
    makeObservable<this, "_reloads">(this, {
      _reloads: observableRef,
      isVisible: computed,
      registerAction: action,
      reset: action,
    });
  }

  get isVisible(): boolean {
    return this._reloads.length > 0;
  }

  registerAction(reload: Reload, isRefused = false): void {
    // Don't show the prompt again if the server also rejects the retry, so that the user can go on using the app.
    if (!(isRefused && this._runs.isRunning) && !this._reloads.includes(reload)) {
      this._reloads = [...this._reloads, reload];
    }
  }

  callRegisteredAction(): void {
    const reloads = this._reloads;
    // Hide the prompt before the reloads start, because a reload that fails may show it again.
    this.reset();
    for (const reload of reloads) {
      this._runs.run(reload).catch(reportUnexpectedError);
    }
  }

  reset(): void {
    this._reloads = [];
  }
}
