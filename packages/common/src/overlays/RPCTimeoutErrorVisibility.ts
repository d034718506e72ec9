import { action, computed, makeObservable, observableRef } from "mobx";
import { reportUnexpectedError, TaskCounter } from "../basics";

type Reload = () => unknown;

/**
 * The prompt to load again what the server did not answer in time. It leaves no other way: where the server refuses what
 * the user loads again, a notice beside the screens takes its place.
 */
export class RPCTimeoutErrorVisibilityImpl {
  private _reloads: readonly Reload[] = [];
  private _noticedReloads: readonly Reload[] = [];
  private readonly _runs = new TaskCounter();

  constructor() {
    makeObservable<this, "_reloads" | "_noticedReloads" | "_takeReloads">(this, {
      _reloads: observableRef,
      _noticedReloads: observableRef,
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
    return !this.isVisible && this._noticedReloads.length > 0;
  }

  registerAction(reload: Reload, isRefused = false): void {
    if (isRefused && this._runs.isRunning) {
      this._noticedReloads = add(this._noticedReloads, reload);
    } else {
      this._reloads = add(this._reloads, reload);
    }
  }

  /** It has loaded after all, or nobody looks at it any more. */
  withdrawNotice(reload: Reload): void {
    this._noticedReloads = this._noticedReloads.filter((other) => other !== reload);
  }

  callRegisteredAction(): void {
    // The prompt is gone before they start: what fails again registers itself anew.
    for (const reload of this._takeReloads()) {
      this._runs.run(reload).catch(reportUnexpectedError);
    }
  }

  reset(): void {
    this._reloads = [];
    this._noticedReloads = [];
  }

  private _takeReloads(): readonly Reload[] {
    const reloads = this._noticedReloads.reduce(add, this._reloads);
    this.reset();
    return reloads;
  }
}

function add(reloads: readonly Reload[], reload: Reload): readonly Reload[] {
  return reloads.includes(reload) ? reloads : [...reloads, reload];
}
