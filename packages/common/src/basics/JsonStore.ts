import type { Either } from "./either";

/** A key-value store for JSON data. For an unknown key, `get` succeeds with `undefined`. */
export interface JsonStore {
  get(key: string): Promise<Either<unknown>>;
  set(key: string, value: unknown): Promise<Either>;
}
