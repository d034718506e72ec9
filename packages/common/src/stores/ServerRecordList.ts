import { compareShallow, compareStructural, observable } from "mobx";

/**
 * A list of records in the server's order. Each record can be observed on its own, and stays the same object while its
 * content doesn't change.
 */
export class ServerRecordList<T> {
  private readonly _list = observable.box<T[] | undefined>(undefined, { deep: false });
  private readonly _byKey = observable.map<string, T>(undefined, { deep: false });
  private readonly _changedAt = new Map<string, number>();
  private _clock = 0;
  private _loadedAt = 0;
  private _resetAt = 0;

  constructor(private readonly _getKey: (record: T) => string) {}

  get current(): T[] | undefined {
    return this._list.get();
  }

  get(key?: string): T | undefined {
    return key === undefined ? undefined : this._byKey.get(key);
  }

  /**
   * Call this when a load starts, and pass the result of the load to the returned function. If loads overlap, the one
   * that started last wins.
   */
  startLoad(): (records: readonly T[]) => void {
    const startedAt = this._tick();
    return (records) => {
      if (startedAt > this._loadedAt) {
        this._loadedAt = startedAt;
        this._replace(records, startedAt);
      }
    };
  }

  /** Call this when a change to a single record starts, and pass the changed record to the returned function. */
  startChange(): (record: T) => void {
    const startedAt = this._tick();
    return (record) => {
      if (startedAt > this._resetAt) {
        this._put(record);
      }
    };
  }

  /** Clears the list, and ignores the results of all loads and changes in progress. */
  reset(): void {
    this._resetAt = this._tick();
    this._loadedAt = this._resetAt;
    this._changedAt.clear();
    this._byKey.clear();
    this._list.set(undefined);
  }

  private _replace(records: readonly T[], startedAt: number): void {
    const next = new Map(records.map((record) => [this._getKey(record), record]));
    for (const [key, changedAt] of this._changedAt) {
      const changed = this._byKey.get(key);
      if (changedAt > startedAt && changed !== undefined) {
        // Keep the changed record, because the server may have created the list before this change.
        next.set(key, changed);
      } else {
        this._changedAt.delete(key);
      }
    }
    for (const key of [...this._byKey.keys()]) {
      if (!next.has(key)) {
        this._byKey.delete(key);
      }
    }
    const list = Array.from(next, ([key, record]) => this._hold(key, record));
    if (!compareShallow(this._list.get(), list)) {
      this._list.set(list);
    }
  }

  private _put(record: T): void {
    const key = this._getKey(record);
    this._changedAt.set(key, this._tick());
    const held = this._byKey.get(key);
    const next = this._hold(key, record);
    const list = this._list.get();
    if (list && next !== held) {
      this._list.set(
        held === undefined ? [...list, next] : list.map((item) => (item === held ? next : item)),
      );
    }
  }

  private _hold(key: string, record: T): T {
    const held = this._byKey.get(key);
    if (held !== undefined && compareStructural(held, record)) {
      return held;
    }
    this._byKey.set(key, record);
    return record;
  }

  private _tick(): number {
    this._clock += 1;
    return this._clock;
  }
}
