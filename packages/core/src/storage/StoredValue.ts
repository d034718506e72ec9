import { type CallOptions, type Either, success } from "common";
import type { JsonKeyValueStoreImpl } from "./JsonKeyValueStoreImpl";

type Store = Pick<JsonKeyValueStoreImpl, "get" | "set">;

/**
 * A value in the device's storage. To change it, callers pass a function that converts the current value to the new
 * one.
 */
export class StoredValue<T> {
  private _latestChange: Promise<unknown> = Promise.resolve();

  /** `_read` converts the stored data to the value. Its argument is `undefined` if nothing is stored. */
  constructor(
    private readonly _getStore: () => Store,
    private readonly _key: string,
    private readonly _read: (stored: unknown) => T,
  ) {}

  async get(options?: CallOptions): Promise<Either<T>> {
    const stored = await this._getStore().get(this._key, options);
    return stored.success ? success(this._read(stored.right)) : stored;
  }

  /** Runs changes one after another, because simultaneous changes would overwrite each other. */
  change(f: (value: T) => T, options?: CallOptions): Promise<Either> {
    const change = this._latestChange.then(async () => {
      const value = await this.get(options);
      return value.success ? this._getStore().set(this._key, f(value.right), options) : value;
    });
    this._latestChange = change.catch(() => {});
    return change;
  }
}
