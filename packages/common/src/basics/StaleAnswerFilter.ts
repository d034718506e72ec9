/** Ignores answers that arrive after the answer to a newer call. */
export class StaleAnswerFilter {
  private _started = 0;
  private _taken = 0;

  /** Call this before the request. Once the answer has arrived, the returned function returns whether to use it. */
  start(): () => boolean {
    this._started += 1;
    const call = this._started;
    return () => {
      const isNewest = call > this._taken;
      if (isNewest) {
        this._taken = call;
      }
      return isNewest;
    };
  }

  /** Ignores the answers to all calls made so far. */
  ignorePending(): void {
    this._taken = this._started;
  }
}
