import { action, computed, makeObservable, observableRef } from "mobx";
import { reportUnexpectedError, TaskCounter } from "../basics";

type Reload = () => unknown;

/**
 * Shows a prompt to load the data again. The prompt blocks the app. It appears if the server hasn't answered in time,
 * or if it has rejected a request that a screen can't do without. If the server also rejects the retry, a notice
 * replaces the prompt, so that the user can go on using the app.
 */
export class RPCTimeoutErrorVisibilityImpl {
  private _reloads: readonly Reload[] = [];
  private _rejectedReloads: readonly Reload[] = [];
  private readonly _runs = new TaskCounter();

  constructor() {
    makeObservable<this, "_reloads" | "_rejectedReloads" | "_takeReloads">(this, {
      _reloads: observableRef,
      _rejectedReloads: observableRef,
      isVisible: computed,
      isNoticeVisible: computed,
      registerAction: action,
      removeNotice: action,
      reset: action,
      _takeReloads: action,
    });
  }

  get isVisible(): boolean {
    return this._reloads.length > 0;
  }

  get isNoticeVisible(): boolean {
    return !this.isVisible && this._rejectedReloads.length > 0;
  }

  registerAction(reload: Reload, isRefused = false): void {
    if (isRefused && this._runs.isRunning) {
      this._rejectedReloads = add(this._rejectedReloads, reload);
    } else {
      this._reloads = add(this._reloads, reload);
    }
  }

  /**
   * Removes the notice for this reload. Call this when the data has loaded after all, or when the user has left the
   * screen.
   */
  removeNotice(reload: Reload): void {
    this._rejectedReloads = this._rejectedReloads.filter((other) => other !== reload);
  }

  callRegisteredAction(): void {
    // Hide the prompt before the reloads start, because a reload that fails may show it again.
    for (const reload of this._takeReloads()) {
      this._runs.run(reload).catch(reportUnexpectedError);
    }
  }

  reset(): void {
    this._reloads = [];
    this._rejectedReloads = [];
  }

  private _takeReloads(): readonly Reload[] {
    const reloads = this._rejectedReloads.reduce(add, this._reloads);
    this.reset();
    return reloads;
  }
}

function add(reloads: readonly Reload[], reload: Reload): readonly Reload[] {
  return reloads.includes(reload) ? reloads : [...reloads, reload];
}
