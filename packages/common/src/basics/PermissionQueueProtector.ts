import { action, makeObservable, observable } from "mobx";

/**
 * Asks for permissions one at a time: the system rejects a request while another prompt is open. The app's own
 * questions wait in the same queue, so that they don't appear at the same time.
 */
export class PermissionQueueProtectorImpl {
  private _waiting = 0;
  private _latest: Promise<unknown> = Promise.resolve();

  constructor() {
    makeObservable<this, "_waiting" | "_count">(this, { _waiting: observable, _count: action });
  }

  /** Whether the user is being asked something, or is about to be. Observable. */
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
