import { device } from "./device";
import { awaitStorage } from "./timeLimits";
import { reportUnexpectedError } from "./unexpectedErrors";

/** JSON under one key of the device's storage. A broken storage is reported and stops nobody. */
export class StoredJson {
  private _latestWrite: Promise<void> = Promise.resolve();

  constructor(private readonly _key: string) {}

  async read(): Promise<unknown> {
    try {
      const text = await awaitStorage(device.storage.get(this._key));
      return text === undefined ? undefined : JSON.parse(text);
    } catch (thrown) {
      reportUnexpectedError(thrown);
      return undefined;
    }
  }

  /** Writes follow one another, so that the latest value is the one that stays. */
  write(value: unknown): Promise<void> {
    const text = JSON.stringify(value);
    this._latestWrite = this._latestWrite
      .then(() => awaitStorage(device.storage.set(this._key, text)))
      .catch(reportUnexpectedError);
    return this._latestWrite;
  }
}
