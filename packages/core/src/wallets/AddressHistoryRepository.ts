import {
  CANCELLATION_ERROR,
  type CallOptions,
  type Either,
  type ErrorRepositoryImpl,
  error,
  isRecord,
  success,
} from "common";
import type { JsonKeyValueStoreImpl } from "../platform";

const KEY = "addressHistoryCollection";

export interface AddressHistoryEntry {
  /** The text as it was scanned or followed. */
  address: string;
  updatedAt: number;
}

type StoredEntry = [text: string, time: number];

/** Scanned codes and followed payment links, newest first, each once. */
export class AddressHistoryRepositoryImpl {
  private _latestAddition: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly time: { now(): number };
    },
  ) {}

  async getAll(): Promise<Either<AddressHistoryEntry[]>> {
    const entries = await this._read();
    return entries.success
      ? success(entries.right.map(([address, updatedAt]) => ({ address, updatedAt })))
      : entries;
  }

  /** One after the other: additions that overlap would lose one another's entry. */
  add(text: string, options: CallOptions = {}): Promise<Either> {
    const addition = this._latestAddition.then(() => this._add(text, options));
    this._latestAddition = addition;
    return addition;
  }

  private async _add(text: string, options: CallOptions): Promise<Either> {
    const { signal } = options;
    if (signal?.aborted) {
      return error(this.root.errorRepository.create({ kind: CANCELLATION_ERROR, raw: signal.reason }));
    }
    const held = await this._read(options);
    if (!held.success) {
      return held;
    }
    const others = held.right.filter(([heldText]) => heldText !== text);
    const entries: StoredEntry[] = [[text, this.root.time.now()], ...others];
    return this.root.jsonKeyValueStore.set(KEY, { entries }, options);
  }

  private async _read(options?: CallOptions): Promise<Either<StoredEntry[]>> {
    const stored = await this.root.jsonKeyValueStore.get(KEY, options);
    if (!stored.success) {
      return stored;
    }
    const entries = isRecord(stored.right) ? stored.right.entries : undefined;
    return success(Array.isArray(entries) ? entries.filter(isStoredEntry) : []);
  }
}

function isStoredEntry(value: unknown): value is StoredEntry {
  return Array.isArray(value) && typeof value[0] === "string" && typeof value[1] === "number";
}
