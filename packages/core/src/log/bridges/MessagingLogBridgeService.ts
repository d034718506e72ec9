/*
 * Passes each incoming push message to the debug log as a record, whose body is the complete
 * message context as indented JSON. The text is produced when the body is read, not when the
 * message arrives.
 */
import type { Disposer } from "common";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";
import { formatJson } from "./formatJson";

export class MessageContextLogContent implements LogContent {
  constructor(private readonly _context: object) {}

  get body(): string {
    return formatJson(this._context);
  }
}

/** Logs the push messages that arrive while the app is in the foreground. */
export class MessagingLogBridgeService {
  constructor(
    private readonly root: {
      /**
       * Anything with a matching `listen` fits here, so a test can pass a plain bus.
       */
      readonly messaging: { readonly income: { listen(handler: (context: object) => void): Disposer } };
      readonly log: Pick<LogProviderService, "write">;
    },
  ) {}

  subscribe(): Disposer {
    return this.root.messaging.income.listen((context) =>
      this.root.log.write(new MessageContextLogContent(context)),
    );
  }
}
