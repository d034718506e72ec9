/*
 * Converts values to JSON texts and back on their way to and from another store. Cancellation,
 * conversion errors and errors of that store are all returned as values, so callers only need to
 * check `success`.
 */
import type { Either, ErrorRepositoryImpl, JsonImpl } from "common";
import { createCancellationError } from "../errors";
import type { KeyValueStore, KeyValueStoreOptions } from "../platform";

/** Stores JSON data in a key-value store that only accepts texts. */
export class JsonKeyValueStoreImpl {
  constructor(
    private readonly root: { readonly errorRepository: ErrorRepositoryImpl; readonly json: JsonImpl },
    private readonly _store: KeyValueStore,
  ) {}

  /**
   * Only parses a text that exists. A failure or a missing key is returned as it is, so a missing
   * key gives a success with `undefined`, not a parse error.
   */
  async get(key: string, options?: KeyValueStoreOptions): Promise<Either<unknown>> {
    // Checks the signal here, too, because the wrapped store may ignore its options.
    if (options?.signal?.aborted) {
      return createCancellationError(this.root, options.signal);
    }
    const text = await this._store.get(key, options);
    return text.success && text.right !== undefined ? this.root.json.parse(text.right) : text;
  }

  async set(key: string, value: unknown, options?: KeyValueStoreOptions): Promise<Either> {
    if (options?.signal?.aborted) {
      return createCancellationError(this.root, options.signal);
    }
    // Converts the value before it touches the store, so a value without a JSON text leaves the
    // stored one unchanged.
    const text = this.root.json.stringify(value);
    return text.success ? this._store.set(key, text.right, options) : text;
  }

  async delete(key: string, options?: KeyValueStoreOptions): Promise<Either> {
    return options?.signal?.aborted
      ? createCancellationError(this.root, options.signal)
      : this._store.delete(key, options);
  }
}
