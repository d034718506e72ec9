/**
 * Reloads data when the server reports a change. If the server reports several changes during a load, only one more
 * load follows.
 */
export class CoalescingReloader {
  private _loads = 0;
  private _isOutdated = false;

  /** `_repeat` loads the data again. It has to call `run` for that. */
  constructor(private readonly _repeat: () => unknown) {}

  /** Runs a load. Use this method for all loads of the data, not only for those that `repeat` starts. */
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
