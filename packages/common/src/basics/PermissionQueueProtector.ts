/** The system shows one permission prompt at a time and refuses a second one. */
export class PermissionQueueProtectorImpl {
  private _latest: Promise<unknown> = Promise.resolve();

  requestPermission<T>(request: () => Promise<T>): Promise<T> {
    const outcome = this._latest.then(request);
    this._latest = outcome.catch(() => {});
    return outcome;
  }
}
