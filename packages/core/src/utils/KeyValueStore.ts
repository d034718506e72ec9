/*
 * Keeps texts in localStorage, passing each access to askDevice together with its error kind and
 * the caller's abort signal.
 */
import {
  type Either,
  type ErrorRepositoryImpl,
  KEY_VALUE_STORE_DELETE_ERROR,
  KEY_VALUE_STORE_GET_ERROR,
  KEY_VALUE_STORE_SET_ERROR,
} from "common";
import { askDevice } from "../errors/abort";
import type { KeyValueStore, KeyValueStoreOptions } from "../platform";

/** The plain store of a browser. */
export class KeyValueStoreImpl implements KeyValueStore {
  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl }) {}

  get(key: string, options?: KeyValueStoreOptions): Promise<Either<string | undefined>> {
    // getItem returns null for a missing key, which becomes undefined. A stored empty text stays
    // as it is, because ?? only replaces null and undefined.
    return askDevice(
      this.root,
      KEY_VALUE_STORE_GET_ERROR,
      async () => localStorage.getItem(key) ?? undefined,
      options?.signal,
    );
  }

  set(key: string, text: string, options?: KeyValueStoreOptions): Promise<Either> {
    // setItem throws when the storage is full; the async callback turns that into a rejected
    // promise.
    return askDevice(
      this.root,
      KEY_VALUE_STORE_SET_ERROR,
      async () => localStorage.setItem(key, text),
      options?.signal,
    );
  }

  delete(key: string, options?: KeyValueStoreOptions): Promise<Either> {
    return askDevice(
      this.root,
      KEY_VALUE_STORE_DELETE_ERROR,
      async () => localStorage.removeItem(key),
      options?.signal,
    );
  }
}
