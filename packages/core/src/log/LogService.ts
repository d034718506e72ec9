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

/** Forms the text when somebody reads it: most records are never looked at. */
class MaskedContent implements LogContent {
  private _body?: string;

  constructor(private readonly _content: LogContent) {}

  get body(): string {
    this._body ??= maskSecretsInText(this._content.body);
    return this._body;
  }
}

/** Records in the order of writing. No secret leaves them, whoever wrote it. */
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
