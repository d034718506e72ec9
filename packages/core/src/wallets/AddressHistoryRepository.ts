import type { OpaqueId } from "api";
import { type CallOptions, type Either, isRecord, success } from "common";
import type { AccountStoreService } from "../account";
import type { JsonKeyValueStoreImpl } from "../storage";
import { StoredValue } from "../storage/StoredValue";

export interface AddressHistoryEntry {
  /** The text of a scanned QR code, or a payment link. */
  address: string;
  updatedAt: number;
}

/**
 * `accountId` is the user who scanned the QR code or opened the link. Entries without an `accountId` are shown to all
 * users. A missing `accountId` may be stored as `null`, because JSON can't store `undefined` in a list.
 */
type StoredEntry = [text: string, time: number, accountId?: OpaqueId | null];

interface StoredHistory {
  entries: StoredEntry[];
}

/**
 * The history of scanned QR codes and opened payment links, newest first. Users who share a device don't see each
 * other's entries.
 */
export class AddressHistoryRepositoryImpl {
  private readonly _stored: StoredValue<StoredHistory>;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly time: { now(): number };
    },
  ) {
    this._stored = new StoredValue(() => root.jsonKeyValueStore, "addressHistoryCollection", readHistory);
  }

  async getAll(): Promise<Either<AddressHistoryEntry[]>> {
    const history = await this._stored.get();
    return history.success
      ? success(
          history.right.entries
            .filter((entry) => this._isOwn(entry))
            .map(([address, updatedAt]) => ({ address, updatedAt })),
        )
      : history;
  }

  async add(text: string, options?: CallOptions): Promise<Either> {
    const accountId = this.root.accountStore.account?.id;
    const entry: StoredEntry = [text, this.root.time.now(), accountId];
    return this._stored.change(
      ({ entries }) => ({
        entries: [entry, ...entries.filter((held) => held[0] !== text || !this._isOwn(held))],
      }),
      options,
    );
  }

  private _isOwn([, , accountId]: StoredEntry): boolean {
    return !accountId || accountId === this.root.accountStore.account?.id;
  }
}

function readHistory(stored: unknown): StoredHistory {
  const entries = isRecord(stored) && Array.isArray(stored.entries) ? stored.entries : [];
  return { entries: entries.filter(isEntry) };
}

function isEntry(value: unknown): value is StoredEntry {
  return Array.isArray(value) && typeof value[0] === "string" && typeof value[1] === "number";
}
