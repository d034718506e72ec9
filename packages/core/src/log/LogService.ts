import { increment, maskSecretsInText } from "common";
import { action, makeObservable, observableShallow } from "mobx";

export interface LogContent {
  readonly body: string;
}

export interface LogRecord {
  readonly id: string;
  readonly capturedAt: number;
  readonly content: LogContent;
}

/** Formats and masks the text when it's read for the first time, because most records are never read. */
class MaskedContent implements LogContent {
  private _body?: string;

  constructor(private readonly _content: LogContent) {}

  get body(): string {
    this._body ??= maskSecretsInText(this._content.body);
    return this._body;
  }
}

/** Keeps records in the order in which they were written, and masks secrets in them. */
export class LogService {
  readonly records: LogRecord[] = [];
  private readonly _nextId = increment();

  constructor(private readonly root: { readonly time: { now(): number } }) {
    makeObservable(this, { records: observableShallow, write: action, reset: action });
  }

  write(content: LogContent): void {
    this.records.push({
      id: String(this._nextId()),
      capturedAt: this.root.time.now(),
      content: new MaskedContent(content),
    });
  }

  reset(): void {
    this.records.length = 0;
  }
}
