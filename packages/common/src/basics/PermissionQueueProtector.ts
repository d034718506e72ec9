import { TaskCounter } from "./TaskCounter";

/**
 * Asks for permissions one at a time, because the system rejects a request while another prompt is open. The prompt to
 * update the app waits in the same queue, so that it doesn't appear together with a system prompt.
 */
export class PermissionQueueProtectorImpl {
  private readonly _requests = new TaskCounter();
  private _latest: Promise<unknown> = Promise.resolve();

  /** Whether a request is in progress or waiting in the queue. Observable. */
  get isAsking(): boolean {
    return this._requests.isRunning;
  }

  requestPermission<T>(request: () => Promise<T>): Promise<T> {
    const outcome = this._latest.then(request);
    this._latest = this._requests.run(() => outcome).catch(() => {});
    return outcome;
  }
}
