import type { LogProviderService } from "./LogProviderService";
import type { LogRecord } from "./LogService";

/** Provides the records for the log screen, which shows all of them. */
export class LogFilterImpl {
  constructor(private readonly root: { readonly log: Pick<LogProviderService, "records"> }) {}

  get records(): readonly LogRecord[] {
    return this.root.log.records;
  }
}
