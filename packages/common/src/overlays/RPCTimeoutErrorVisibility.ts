import { action, computed, makeObservable, observableRef } from "mobx";
import { reportUnexpectedError } from "../basics";

type Reload = () => unknown;

/**
 * Offers to retry requests that the server hasn't answered in time. This prompt blocks the app, so if the server then
 * rejects a retry, a notice that doesn't block takes its place. Otherwise the user would be stuck.
 */
export class RPCTimeoutErrorVisibilityImpl {
  private _reloads: readonly Reload[] = [];
  private _rejectedReloads: readonly Reload[] = [];
  private _runs = 0;

  constructor() {
    makeObservable<this, "_reloads" | "_rejectedReloads" | "_takeReloads">(this, {
      _reloads: observableRef,
      _rejectedReloads: observableRef,
      isVisible: computed,
      isNoticeVisible: computed,
      registerAction: action,
      withdrawNotice: action,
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
    if (isRefused && this._runs > 0) {
      this._rejectedReloads = add(this._rejectedReloads, reload);
    } else {
      this._reloads = add(this._reloads, reload);
    }
  }

  /** Call this when the data has loaded after all, or when the user has left the screen. */
  withdrawNotice(reload: Reload): void {
    this._rejectedReloads = this._rejectedReloads.filter((other) => other !== reload);
  }

  callRegisteredAction(): void {
    // Hide the prompt before the reloads start, because those that fail register themselves again.
    for (const reload of this._takeReloads()) {
      void this._run(reload);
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

  private async _run(reload: Reload): Promise<void> {
    this._runs += 1;
    try {
      await reload();
    } catch (thrown) {
      reportUnexpectedError(thrown);
    }
    this._runs -= 1;
  }
}

function add(reloads: readonly Reload[], reload: Reload): readonly Reload[] {
  return reloads.includes(reload) ? reloads : [...reloads, reload];
}
