import { type DebugSettings, maskSecretsInText } from "common";
import { type LogContent, type LogRecord, LogService } from "./LogService";

/** The debug log. Writing to it costs almost nothing while it's turned off. */
export class LogProviderService {
  private readonly _log: LogService;

  constructor(
    private readonly root: {
      readonly debug: Pick<DebugSettings, "logEnabled">;
      readonly time: { now(): number };
    },
  ) {
    this._log = new LogService(root);
  }

  get records(): readonly LogRecord[] {
    return this._log.records;
  }

  write(content: LogContent): void {
    if (this.root.debug.logEnabled) {
      this._log.write(content);
    }
    // Set by `npm start -- --log`. The bundler replaces this expression with the value.
    if (process.env.EXPO_PUBLIC_CONSOLE_LOG) {
      console.log(maskSecretsInText(content.body));
    }
  }

  reset(): void {
    this._log.reset();
  }
}
