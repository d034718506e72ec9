/*
 * Turns the data of a push message into a scheduled notification. The data is read first, then
 * gets an id and goes to the scheduler, so unreadable data ends the work before anything is shown.
 * The content arrives either as JSON in one `message` field or spread over separate fields, and
 * both forms pass through the same reader.
 */
import { MESSAGING_PROTOCOL_VERSION } from "api";
import {
  CHANNEL_BLOCKED_ERROR,
  type Either,
  type ErrorRepositoryImpl,
  error,
  type JsonImpl,
  PERMISSION_ERROR,
  randomId,
  success,
  UNKNOWN_ERROR,
} from "../basics";
import {
  isTextMember,
  type LocalNotificationMessage,
  type MessageContext,
  readNotificationMessage,
} from "./messages";

/** Shows push messages as notifications. */
export class MessageHandlerImpl {
  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly headlessLocalNotifications: { scheduleNotification(context: MessageContext): Promise<Either> };
      readonly json: JsonImpl;
    },
  ) {}

  /** `data` is the content of the push message, exactly as it was received. */
  async handle(data: Record<string, string>): Promise<Either<MessageContext>> {
    const message = this._read(data);
    if (!message.success) {
      return message;
    }
    // The id is new for each call, so handling the same data twice gives two different contexts.
    const context = { id: randomId(), message: message.right };
    const shown = await this.root.headlessLocalNotifications.scheduleNotification(context);
    // Don't report an error if the user has turned notifications off.
    const isUnwanted =
      !shown.success && (shown.left.kind === PERMISSION_ERROR || shown.left.kind === CHANNEL_BLOCKED_ERROR);
    return shown.success || isUnwanted ? success(context) : shown;
  }

  private _read(data: Record<string, string>): Either<LocalNotificationMessage> {
    // Data without a version counts as the current one.
    const { version = String(MESSAGING_PROTOCOL_VERSION), message } = data;
    if (version !== String(MESSAGING_PROTOCOL_VERSION)) {
      return this._refuse(version, `Messages of version ${version} are unknown`);
    }
    // A `message` field takes precedence over separate fields, even if it is empty.
    const isSentAsFields = message === undefined && Boolean(data.title || data.body);
    const content = isSentAsFields ? success(this._readFields(data)) : this.root.json.parse(message ?? "");
    if (!content.success) {
      return content;
    }
    // This also drops fields that aren't members of a message, such as `version`.
    const readable = readNotificationMessage(content.right);
    return readable ? success(readable) : this._refuse(message, "The message isn't an object");
  }

  /** Reads a message that was sent as separate fields. All of them are text, such as "true" or "60". */
  private _readFields(data: Record<string, string>): Record<string, unknown> {
    const members = Object.entries(data).map(([name, text]) => {
      // A title "60" stays text, while a `ttl` of "60" becomes the number 60.
      const value = isTextMember(name) ? success(text) : this.root.json.parse(text);
      // Text that can't be parsed costs only its own member, because the reader skips undefined
      // values.
      return [name, value.success ? value.right : undefined];
    });
    return Object.fromEntries(members);
  }

  private _refuse(raw: unknown, description: string): Either<never> {
    return error(this.root.errorRepository.create({ kind: UNKNOWN_ERROR, raw, description }));
  }
}
