/** Ignores answers that arrive after the answer to a newer call. */
export class StaleAnswerFilter {
  private _started = 0;
  private _accepted = 0;

  /**
   * Call this before each request. When a usable answer arrives, call the returned function, which returns whether to
   * accept the answer. Once an answer has been accepted, the answers to all older calls are rejected.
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
