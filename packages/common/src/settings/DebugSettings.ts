/*
 * Keeps both switches in one object that is replaced as a whole, so observers never see one
 * updated without the other. The public switch methods go through `_change`, which updates memory
 * at once and doesn't wait for the write to storage, while `load` applies stored values through
 * `_set` and writes nothing back.
 */
import { action, makeObservable, observableRef } from "mobx";
import { isRecord, StoredJson } from "../basics";

/** Whether the developer tools are visible, and whether the debug log is recording. */
export class DebugSettings {
  private _switches = { debugEnabled: process.env.NODE_ENV !== "production", logEnabled: false };
  private readonly _stored = new StoredJson("common.debug");

  constructor() {
    makeObservable<this, "_switches" | "_set">(this, { _switches: observableRef, _set: action });
  }

  get debugEnabled(): boolean {
    return this._switches.debugEnabled;
  }

  get logEnabled(): boolean {
    return this._switches.logEnabled;
  }

  async load(): Promise<void> {
    const stored = await this._stored.read();
    if (isRecord(stored)) {
      // A stored `debugEnabled` that isn't a boolean leaves the current value in place, whereas
      // `logEnabled` has to be exactly `true` to count.
      const { debugEnabled, logEnabled } = stored;
      this._set({
        debugEnabled: typeof debugEnabled === "boolean" ? debugEnabled : this.debugEnabled,
        logEnabled: logEnabled === true,
      });
    }
  }

  toggleLog(): void {
    this._change({ debugEnabled: this.debugEnabled, logEnabled: !this.logEnabled });
  }

  enableDebug(): void {
    this._change({ debugEnabled: true, logEnabled: this.logEnabled });
  }

  disableDebug(): void {
    this._change({ debugEnabled: false, logEnabled: false });
  }

  private _change(switches: { debugEnabled: boolean; logEnabled: boolean }): void {
    this._set(switches);
    void this._stored.write(switches);
  }

  private _set(switches: { debugEnabled: boolean; logEnabled: boolean }): void {
    this._switches = switches;
  }
}
