import type { Either } from "common";

export interface KeyValueStoreOptions {
  signal?: AbortSignal;
}

/** Texts that outlive the app: one store for preferences, an encrypted one for secrets. */
export interface KeyValueStore {
  /** Nothing for a key that was never written. */
  get(key: string, options?: KeyValueStoreOptions): Promise<Either<string | undefined>>;
  set(key: string, text: string, options?: KeyValueStoreOptions): Promise<Either>;
  delete(key: string, options?: KeyValueStoreOptions): Promise<Either>;
}

/** The store for preferences. Developers look through it and throw it away. */
export interface PreferenceStore extends KeyValueStore {
  getAll(): Promise<Either<Record<string, string>>>;
  clear(): Promise<Either>;
}

/** A storage as devices offer it. It throws or rejects when it fails. */
export interface DeviceStorage {
  get(key: string): Promise<string | null> | string | null;
  set(key: string, text: string): Promise<void> | void;
  delete(key: string): Promise<void> | void;
}
