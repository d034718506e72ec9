import { TaskCounter } from "./TaskCounter";

/** The system shows one permission prompt at a time and refuses a second one. The app's own questions wait here, too. */
export class PermissionQueueProtectorImpl {
  private readonly _requests = new TaskCounter();
  private _latest: Promise<unknown> = Promise.resolve();

  /** Observable. Whether the user is being asked something, or is about to be. */
  get isAsking(): boolean {
    return this._requests.isRunning;
  }

  requestPermission<T>(request: () => Promise<T>): Promise<T> {
    const outcome = this._latest.then(request);
    this._latest = this._requests.run(() => outcome).catch(() => {});
    return outcome;
  }
}
