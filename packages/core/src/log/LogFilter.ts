import type { LogProviderService } from "./LogProviderService";
import type { LogRecord } from "./LogService";

/** The records that the log screen lists: all of them. */
export class LogFilterImpl {
  constructor(private readonly root: { readonly log: Pick<LogProviderService, "records"> }) {}

  get records(): readonly LogRecord[] {
    return this.root.log.records;
  }
}
