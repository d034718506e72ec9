/** Loads again for what the server reports. All that it reports during a load causes one more, not one each. */
export class LoadRepeater {
  private _loads = 0;
  private _isOutdated = false;

  /** `repeat` has to go through `run` itself. */
  constructor(private readonly _repeat: () => unknown) {}

  /** Goes around every load, whoever asked for it. */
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
