/** Calls the producer on first use and returns the same promise to every caller, even if it rejects. */
export class CachedConsumableImpl<T> {
  private _answer?: Promise<T>;

  constructor(private readonly _producer: () => Promise<T>) {}

  consume(): Promise<T> {
    this._answer ??= this._producer();
    return this._answer;
  }
}
