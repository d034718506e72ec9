import { action, computed, makeObservable, observableRef } from "mobx";
import { reportUnexpectedError } from "../basics";

type Reload = () => unknown;

/** The prompt to load again what the server did not answer in time. */
export class RPCTimeoutErrorVisibilityImpl {
  private _reloads: readonly Reload[] = [];

  constructor() {
    makeObservable<this, "_reloads" | "_takeReloads">(this, {
      _reloads: observableRef,
      isVisible: computed,
      registerAction: action,
      reset: action,
      _takeReloads: action,
    });
  }

  get isVisible(): boolean {
    return this._reloads.length > 0;
  }

  registerAction(reload: Reload): void {
    if (!this._reloads.includes(reload)) {
      this._reloads = [...this._reloads, reload];
    }
  }

  callRegisteredAction(): void {
    // The prompt is gone before they start: what fails again registers itself anew.
    for (const reload of this._takeReloads()) {
      void run(reload);
    }
  }

  reset(): void {
    this._reloads = [];
  }

  private _takeReloads(): readonly Reload[] {
    const reloads = this._reloads;
    this.reset();
    return reloads;
  }
}

async function run(reload: Reload): Promise<void> {
  try {
    await reload();
  } catch (thrown) {
    reportUnexpectedError(thrown);
  }
}
