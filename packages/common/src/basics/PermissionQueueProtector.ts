import { action, makeObservable, observable } from "mobx";

/** The system shows one permission prompt at a time and refuses a second one. The app's own questions wait here, too. */
export class PermissionQueueProtectorImpl {
  private _waiting = 0;
  private _latest: Promise<unknown> = Promise.resolve();

  constructor() {
    makeObservable<this, "_waiting" | "_count">(this, { _waiting: observable, _count: action });
  }

  /** Observable. Whether the user is being asked something, or is about to be. */
  get isAsking(): boolean {
    return this._waiting > 0;
  }

  requestPermission<T>(request: () => Promise<T>): Promise<T> {
    this._count(1);
    const outcome = this._latest.then(request);
    this._latest = outcome.catch(() => {}).then(() => this._count(-1));
    return outcome;
  }

  private _count(change: number): void {
    this._waiting += change;
  }
}
