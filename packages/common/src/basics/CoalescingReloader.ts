/**
 * Reloads data that has changed on the server. If the data changes several times during a load, only one more load
 * follows.
 */
export class CoalescingReloader {
  private _loads = 0;
  private _isOutdated = false;

  /** `_repeat` loads the data again. It must call `run` to do so. */
  constructor(private readonly _repeat: () => unknown) {}

  /** Runs `load`. Use this for every load of the data, so that `repeat` can wait until the load has ended. */
  async run<T>(load: () => Promise<T>): Promise<T> {
    this._loads += 1;
    try {
      return await load();
    } finally {
      this._loads -= 1;
      if (this._loads === 0 && this._isOutdated) {
        this.repeat();
      }
    }
  }

  repeat(): void {
    this._isOutdated = this._loads > 0;
    if (!this._isOutdated) {
      this._repeat();
    }
  }
}
