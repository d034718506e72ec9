import {
  BaseHeadlessLocalNotificationsImpl,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  EventType,
  error,
  isNotificationData,
  type LocalNotificationContext,
  type LocalNotificationMessage,
  type MessageContext,
  type NotificationsRoot,
  PERMISSION_ERROR,
  success,
  wrap,
} from "common";
import {
  AuthorizationStatus,
  type Event,
  EventType as PlatformEvent,
} from "react-native-notify-kit/dist/types/Notification.js";
import { notifee } from "./notifee";

export interface MobileNotificationsRoot extends NotificationsRoot {
  readonly errorRepository: ErrorRepositoryImpl;
}

/** The base class for notifications on Android and iOS. */
export abstract class MobileHeadlessLocalNotificationsImpl extends BaseHeadlessLocalNotificationsImpl {
  /** The notification events that the app handles. It ignores all others. */
  static readonly EVENT_TYPE_MAP: ReadonlyMap<PlatformEvent, EventType> = new Map([
    [PlatformEvent.DELIVERED, EventType.Delivered],
    [PlatformEvent.PRESS, EventType.Press],
    [PlatformEvent.ACTION_PRESS, EventType.Press],
    [PlatformEvent.DISMISSED, EventType.Dismissed],
  ]);

  constructor(protected override readonly root: MobileNotificationsRoot) {
    super(root);
  }

  /** Returns `undefined` for events that the app ignores or that don't belong to a message of the app. */
  static readEvent({
    type,
    detail: { notification, pressAction },
  }: Event): LocalNotificationContext | undefined {
    const ownType = MobileHeadlessLocalNotificationsImpl.EVENT_TYPE_MAP.get(type);
    const data: unknown = notification?.data;
    return ownType !== undefined && isNotificationData(data)
      ? { type: ownType, data, id: notification?.id, actionId: pressAction?.id }
      : undefined;
  }

  async scheduleNotification(context: MessageContext): Promise<Either> {
    const permission = await this._assertHasPermission();
    if (!permission.success) {
      return permission;
    }
    const data = this._wrapContext(context);
    return data.success ? this._show(context.message, data.right) : data;
  }

  cancelNotification(id: string): Promise<Either> {
    return wrap(() => notifee.cancelDisplayedNotification(id));
  }

  hideNotificationDrawer(): Promise<Either> {
    return wrap(async () => notifee.hideNotificationDrawer());
  }

  /** Shows the message. When the user presses the notification, the app gets `data` back. */
  protected abstract _show(message: LocalNotificationMessage, data: Record<string, string>): Promise<Either>;

  private async _assertHasPermission(): Promise<Either> {
    const settings = await wrap(() => notifee.getNotificationSettings());
    if (!settings.success) {
      return settings;
    }
    // The permission is missing if the user has denied it or has never been asked for it.
    return settings.right.authorizationStatus < AuthorizationStatus.AUTHORIZED
      ? this._refuse({
          kind: PERMISSION_ERROR,
          description: "The user has not granted permission to show notifications",
        })
      : success();
  }

  protected _refuse(fields: ErrorObject): Either<never> {
    return error(this.root.errorRepository.create(fields));
  }
}
