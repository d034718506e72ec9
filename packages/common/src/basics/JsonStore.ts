import type { Either } from "./results";

/** A key-value store of plain data. A key that holds nothing gives an absent value. */
export interface JsonStore {
  get(key: string): Promise<Either<unknown>>;
  set(key: string, value: unknown): Promise<Either>;
}
