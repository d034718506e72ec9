import { device } from "./device";
import { reportUnexpectedError } from "./unexpectedErrors";

/** A JSON value in the device's storage. Storage errors are reported instead of thrown. */
export class StoredJson {
  private _latestWrite: Promise<void> = Promise.resolve();

  constructor(private readonly _key: string) {}

  async read(): Promise<unknown> {
    try {
      const text = await device.storage.get(this._key);
      return text === undefined ? undefined : JSON.parse(text);
    } catch (thrown) {
      reportUnexpectedError(thrown);
      return undefined;
    }
  }

  /** Writes run one after another, so that the latest value wins. */
  write(value: unknown): Promise<void> {
    const text = JSON.stringify(value);
    this._latestWrite = this._latestWrite
      .then(() => device.storage.set(this._key, text))
      .catch(reportUnexpectedError);
    return this._latestWrite;
  }
}
