import {
  BusImpl,
  CachedConsumableImpl,
  type Either,
  type ErrorRepositoryImpl,
  EventType,
  error,
  getInternalPath,
  getNotificationLink,
  type HeadlessMessagingHelperImpl,
  isNotificationData,
  type LocalNotificationContext,
  type LocatorParserImpl,
  type NotificationLinksImpl,
  success,
  UNKNOWN_ERROR,
  wrap,
} from "common";
import type { LocationSource } from "core";
import { notifee } from "./notifee";

/** Provides the link of the notification that the user has pressed to start the app. */
export class LocalNotificationsLocationSourceImpl implements LocationSource {
  /** Never sends a link, because this source is only about the notification that has started the app. */
  readonly updates = new BusImpl<[link: string]>();
  private readonly _initial = new CachedConsumableImpl(() => notifee.getInitialNotification());

  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly headlessMessagingHelper: Pick<
        HeadlessMessagingHelperImpl,
        "exchangeNotificationDataForMessageContext"
      >;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly notificationLinks: Pick<NotificationLinksImpl, "claim">;
    },
  ) {}

  async getInitialContext(): Promise<Either<LocalNotificationContext & { type: EventType.Initial }>> {
    const initial = await wrap(() => this._initial.consume());
    if (!initial.success) {
      return initial;
    }
    if (!initial.right) {
      return this._refuse("There is no initial notification");
    }
    const { notification, pressAction } = initial.right;
    const { id, data } = notification;
    return isNotificationData(data)
      ? success({ type: EventType.Initial, data, id, actionId: pressAction?.id })
      : this._refuse("The initial notification does not contain a meaningful data");
  }

  async getInitial(): Promise<Either<string>> {
    const pressed = await this._getPressed();
    return pressed.success ? success(pressed.right.link) : pressed;
  }

  /**
   * Returns the link of the pressed notification if the link leads to a screen of the app and hasn't been opened yet.
   * The background handler may already have opened it, because the system may report the same press to that handler,
   * too.
   */
  async takeLink(): Promise<string | undefined> {
    const { locatorParser, notificationLinks } = this.root;
    const pressed = await this._getPressed();
    if (!pressed.success) {
      return undefined;
    }
    const { link, messageId } = pressed.right;
    const isInternal = getInternalPath(locatorParser.parse(link)) !== undefined;
    return isInternal && (await notificationLinks.claim(messageId)) ? link : undefined;
  }

  private async _getPressed(): Promise<Either<{ link: string; messageId: string }>> {
    const initial = await this.getInitialContext();
    if (!initial.success) {
      return initial;
    }
    const { data, actionId } = initial.right;
    const context = this.root.headlessMessagingHelper.exchangeNotificationDataForMessageContext(data);
    if (!context.success) {
      return context;
    }
    const { id: messageId, message } = context.right;
    const link = getNotificationLink(message, actionId);
    return link === undefined
      ? this._refuse(`The initial notification does not contain an url for the action: ${actionId}`)
      : success({ link, messageId });
  }

  private _refuse(description: string): Either<never> {
    return error(this.root.errorRepository.create({ kind: UNKNOWN_ERROR, description }));
  }
}
