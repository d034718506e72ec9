import { makeObservable, observableRef, runInAction } from "mobx";
import { type Disposer, isRecord, maskSecretsInText, randomId, StoredJson } from "../basics";

const MAX_RECORDS = 200;

export interface SignOutReason {
  id: string;
  capturedAt: number;
  content: { body: string };
}

/**
 * A log that helps to find out why users were signed out. It's stored, because users may restart the app before they
 * report a problem.
 */
export class SignOutReasonLog {
  private _records: SignOutReason[] = [];
  private _loading?: Promise<void>;
  private readonly _stored = new StoredJson("common.signOutReasons");

  constructor() {
    makeObservable<this, "_records">(this, { _records: observableRef });
  }

  /** Newest first. */
  get records(): SignOutReason[] {
    return this._records;
  }

  write(text: string): void {
    const record = { id: randomId(), capturedAt: Date.now(), content: { body: maskSecretsInText(text) } };
    this._setRecords([record, ...this._records]);
    void this._store();
  }

  subscribe(): Disposer {
    void this._load();
    return () => {};
  }

  private async _store(): Promise<void> {
    // Load the stored records first. Otherwise they would be overwritten.
    await this._load();
    await this._stored.write(this._records);
  }

  private _load(): Promise<void> {
    this._loading ??= this._stored.read().then((stored) => {
      this._setRecords([...this._records, ...(Array.isArray(stored) ? stored.filter(isSignOutReason) : [])]);
    });
    return this._loading;
  }

  private _setRecords(records: SignOutReason[]): void {
    runInAction(() => {
      this._records = records.slice(0, MAX_RECORDS);
    });
  }
}

function isSignOutReason(value: unknown): value is SignOutReason {
  return (
    isRecord(value) &&
    typeof value.id === "string" &&
    typeof value.capturedAt === "number" &&
    isRecord(value.content) &&
    typeof value.content.body === "string"
  );
}
