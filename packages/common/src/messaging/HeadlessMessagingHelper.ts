/*
 * Recovers the message context that a notification carries as JSON in its data, and turns anything
 * unusable into an error result.
 */
import {
  type Either,
  type ErrorRepositoryImpl,
  error,
  isRecord,
  type JsonImpl,
  success,
  UNKNOWN_ERROR,
} from "../basics";
import { getMessageContextJson, type MessageContext, readNotificationMessage } from "./messages";

export class HeadlessMessagingHelperImpl {
  constructor(
    private readonly root: { readonly errorRepository: ErrorRepositoryImpl; readonly json: JsonImpl },
  ) {}

  /** Reads the message that a notification was created from. */
  exchangeNotificationDataForMessageContext(data: Record<string, string>): Either<MessageContext> {
    const context = this.root.json.parse(getMessageContextJson(data));
    if (!context.success) {
      return context;
    }
    // JSON can also hold null or a number. The empty object keeps the destructuring from throwing,
    // so such values end in the error below.
    const { id, message: content } = isRecord(context.right) ? context.right : {};
    const message = readNotificationMessage(content);
    // A message whose members were all malformed is an empty object, which still passes.
    return typeof id === "string" && message
      ? success({ id, message })
      : error(
          this.root.errorRepository.create({
            kind: UNKNOWN_ERROR,
            raw: context.right,
            description: "The notification doesn't contain a message",
          }),
        );
  }
}
