import { type Either, type JsonImpl, success, wrap } from "../basics";
import { getInternalPath, type LocatorParserImpl } from "../links";
import type { HeadlessMessagingHelperImpl } from "./HeadlessMessagingHelper";
import {
  EventType,
  getNotificationLink,
  type LocalNotificationContext,
  type MessageContext,
  toNotificationData,
} from "./messages";
import type { NotificationLinksImpl } from "./NotificationLinks";

export interface NotificationsRoot {
  readonly headlessMessagingHelper: Pick<
    HeadlessMessagingHelperImpl,
    "exchangeNotificationDataForMessageContext"
  >;
  readonly json: JsonImpl;
  readonly location: { open(link: string): Promise<void> };
  readonly locatorParser: Pick<LocatorParserImpl, "parse">;
  readonly notificationLinks: Pick<NotificationLinksImpl, "claim" | "send">;
}

/** Handles presses and other events of notifications, independent of the library that shows them. */
export abstract class BaseHeadlessLocalNotificationsImpl {
  constructor(protected readonly root: NotificationsRoot) {}

  abstract scheduleNotification(context: MessageContext): Promise<Either>;
  abstract cancelNotification(id: string): Promise<Either>;
  abstract disposeNotification(id: string, groupId?: string): Promise<Either>;
  abstract hideNotificationDrawer(): Promise<Either>;

  async handle({ id, type, data, actionId }: LocalNotificationContext): Promise<Either> {
    if (type === EventType.Delivered) {
      return success();
    }
    const context = this.root.headlessMessagingHelper.exchangeNotificationDataForMessageContext(data);
    if (!context.success) {
      return context;
    }
    const { message } = context.right;
    if (type === EventType.Dismissed) {
      return id === undefined ? success() : this.disposeNotification(id, message.group?.id);
    }
    // Remove the notification, because it doesn't disappear by itself when the user presses it.
    const cancelled = id === undefined ? success() : await this.cancelNotification(id);
    if (type === EventType.Press) {
      // Close the notification drawer. After a press on a button, it would otherwise stay open on top of the app.
      await this.hideNotificationDrawer();
    }
    const link = getNotificationLink(message, actionId);
    const opened = link === undefined ? success() : await this._open(link, type, context.right.id);
    return opened.success ? cancelled : opened;
  }

  protected _wrapContext(context: MessageContext): Either<Record<string, string>> {
    const text = this.root.json.stringify(context);
    return text.success ? success(toNotificationData(text.right)) : text;
  }

  private async _open(link: string, type: EventType, messageId: string): Promise<Either> {
    const { location, locatorParser, notificationLinks } = this.root;
    const isInternal = getInternalPath(locatorParser.parse(link)) !== undefined;
    // Don't open a link twice. If the press has started the app, links to the app's own screens are opened during
    // start-up.
    if ((isInternal && type === EventType.Initial) || !(await notificationLinks.claim(messageId))) {
      return success();
    }
    if (isInternal) {
      notificationLinks.send(link);
      return success();
    }
    return wrap(() => location.open(link));
  }
}
