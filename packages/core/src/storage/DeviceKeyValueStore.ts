/*
 * Adapts a simple storage, whose operations may throw, to the app's key-value store. Each method
 * passes its operation to `runDeviceOperation`, together with its own error kind and the caller's
 * signal, so that failures come back as values. `browserStorage` is such a storage for browsers.
 */
import {
  type Either,
  type ErrorRepositoryImpl,
  KEY_VALUE_STORE_DELETE_ERROR,
  KEY_VALUE_STORE_GET_ERROR,
  KEY_VALUE_STORE_SET_ERROR,
} from "common";
import { runDeviceOperation } from "../errors/cancellation";
import type { DeviceStorage, KeyValueStore, KeyValueStoreOptions } from "../platform";

/**
 * Wraps the storage of a device. Returns errors instead of throwing them, and lets callers cancel with an
 * `AbortSignal`.
 */
export class DeviceKeyValueStore implements KeyValueStore {
  constructor(
    private readonly root: { readonly errorRepository: ErrorRepositoryImpl },
    private readonly _storage: DeviceStorage,
  ) {}

  /**
   * Converts `null` to `undefined`, so that a missing key looks the same on all devices. An empty
   * text is kept, because `??` only replaces `null` and `undefined`.
   */
  get(key: string, options?: KeyValueStoreOptions): Promise<Either<string | undefined>> {
    return runDeviceOperation(
      this.root,
      KEY_VALUE_STORE_GET_ERROR,
      async () => (await this._storage.get(key)) ?? undefined,
      options?.signal,
    );
  }

  /**
   * The operation is an `async` function, so that even an immediate exception, such as that of a
   * full `localStorage`, becomes a rejected promise.
   */
  set(key: string, text: string, options?: KeyValueStoreOptions): Promise<Either> {
    return runDeviceOperation(
      this.root,
      KEY_VALUE_STORE_SET_ERROR,
      async () => this._storage.set(key, text),
      options?.signal,
    );
  }

  delete(key: string, options?: KeyValueStoreOptions): Promise<Either> {
    return runDeviceOperation(
      this.root,
      KEY_VALUE_STORE_DELETE_ERROR,
      async () => this._storage.delete(key),
      options?.signal,
    );
  }
}

/**
 * Looks up `localStorage` when an operation runs, so this module can also be imported where it
 * doesn't exist.
 */
export const browserStorage: DeviceStorage = {
  get: (key) => localStorage.getItem(key),
  set: (key, text) => localStorage.setItem(key, text),
  delete: (key) => localStorage.removeItem(key),
};
