/** Ignores answers that arrive after the answer to a newer call. */
export class StaleAnswerFilter {
  private _started = 0;
  private _accepted = 0;

  /**
   * Call this before each request. When a usable answer arrives, call the returned function. It accepts the answer and
   * returns `true`, unless the answer to a newer request has already been accepted.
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
