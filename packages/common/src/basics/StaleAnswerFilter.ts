/** Ignores answers that arrive after the answer to a newer call. */
export class StaleAnswerFilter {
  private _started = 0;
  private _accepted = 0;

  /**
   * Call this before the request, and the returned function as soon as there is an answer to use. That function returns
   * whether to accept the answer. After an accepted answer, the answers to all older calls are rejected.
   */
  start(): () => boolean {
    this._started += 1;
    const call = this._started;
    return () => {
      if (call <= this._accepted) {
        return false;
      }
      this._accepted = call;
      return true;
    };
  }

  /** Ignores the answers to all calls made so far. */
  ignorePending(): void {
    this._accepted = this._started;
  }
}
