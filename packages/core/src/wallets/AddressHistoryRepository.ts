import { type CallOptions, type Either, isRecord, success } from "common";
import type { JsonKeyValueStoreImpl } from "../storage";
import { StoredValue } from "../storage/StoredValue";

export interface AddressHistoryEntry {
  /** The text as it was scanned or followed. */
  address: string;
  updatedAt: number;
}

interface StoredHistory {
  entries: [text: string, time: number][];
}

/** Scanned codes and followed payment links, newest first, each once. */
export class AddressHistoryRepositoryImpl {
  private readonly _stored: StoredValue<StoredHistory>;

  constructor(
    private readonly root: {
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly time: { now(): number };
    },
  ) {
    this._stored = new StoredValue(() => root.jsonKeyValueStore, "addressHistoryCollection", readHistory);
  }

  async getAll(): Promise<Either<AddressHistoryEntry[]>> {
    const history = await this._stored.get();
    return history.success
      ? success(history.right.entries.map(([address, updatedAt]) => ({ address, updatedAt })))
      : history;
  }

  add(text: string, options?: CallOptions): Promise<Either> {
    return this._stored.change(
      ({ entries }) => ({
        entries: [[text, this.root.time.now()], ...entries.filter(([heldText]) => heldText !== text)],
      }),
      options,
    );
  }
}

function readHistory(stored: unknown): StoredHistory {
  const entries = isRecord(stored) && Array.isArray(stored.entries) ? stored.entries : [];
  return { entries: entries.filter(isEntry) };
}

function isEntry(value: unknown): value is StoredHistory["entries"][number] {
  return Array.isArray(value) && typeof value[0] === "string" && typeof value[1] === "number";
}
