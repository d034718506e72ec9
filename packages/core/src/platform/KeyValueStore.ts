import type { Either } from "common";

export interface KeyValueStoreOptions {
  signal?: AbortSignal;
}

/** Stores texts on the device. There is one store for preferences, and one for secrets, which phones encrypt. */
export interface KeyValueStore {
  /** Resolves with `undefined` if nothing is stored under the key. */
  get(key: string, options?: KeyValueStoreOptions): Promise<Either<string | undefined>>;
  set(key: string, text: string, options?: KeyValueStoreOptions): Promise<Either>;
  delete(key: string, options?: KeyValueStoreOptions): Promise<Either>;
}

/** The store for preferences. Developers can look at its contents and clear it. */
export interface PreferenceStore extends KeyValueStore {
  getAll(): Promise<Either<Record<string, string>>>;
  clear(): Promise<Either>;
}

/** The storage of a device. Its methods throw or reject if they fail. */
export interface DeviceStorage {
  get(key: string): Promise<string | null> | string | null;
  set(key: string, text: string): Promise<void> | void;
  delete(key: string): Promise<void> | void;
}
