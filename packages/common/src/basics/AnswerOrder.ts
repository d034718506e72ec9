/** Keeps a late answer from replacing a newer one. Of several calls, the one that started last wins. */
export class AnswerOrder {
  private _started = 0;
  private _taken = 0;

  /** Call this before the request. When the answer is there, the returned function tells whether to use it. */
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

  /** Answers to the calls made so far are not used any more. */
  ignorePending(): void {
    this._taken = this._started;
  }
}
