/** Asks its producer once, at the first call; every call gets that answer. */
export class CachedConsumableImpl<T> {
  private _answer?: Promise<T>;

  constructor(private readonly _producer: () => Promise<T>) {}

  consume(): Promise<T> {
    this._answer ??= this._producer();
    return this._answer;
  }
}
