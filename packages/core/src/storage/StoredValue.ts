import { type CallOptions, type Either, success, UNKNOWN_ERROR } from "common";
import type { JsonKeyValueStoreImpl } from "./JsonKeyValueStoreImpl";

type Store = Pick<JsonKeyValueStoreImpl, "get" | "set">;

/** A value on the device whose changes depend on what it holds. */
export class StoredValue<T> {
  private _latestChange: Promise<unknown> = Promise.resolve();

  /** `read` takes whatever is stored, nothing at first. */
  constructor(
    private readonly _getStore: () => Store,
    private readonly _key: string,
    private readonly _read: (stored: unknown) => T,
  ) {}

  async get(options?: CallOptions): Promise<Either<T>> {
    const stored = await this._getStore().get(this._key, options);
    if (stored.success) {
      return success(this._read(stored.right));
    }
    // What is no JSON is none the next time either: it begins anew.
    return stored.left.kind === UNKNOWN_ERROR ? success(this._read(undefined)) : stored;
  }

  /** One change after the other: two at the same time would lose one of them. */
  change(f: (value: T) => T, options?: CallOptions): Promise<Either> {
    const change = this._latestChange.then(async () => {
      const value = await this.get(options);
      return value.success ? this._getStore().set(this._key, f(value.right), options) : value;
    });
    this._latestChange = change.catch(() => {});
    return change;
  }
}
