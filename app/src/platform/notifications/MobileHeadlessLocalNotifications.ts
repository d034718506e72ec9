import {
  BaseHeadlessLocalNotificationsImpl,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  EventType,
  error,
  type LocalNotificationMessage,
  type MessageContext,
  type NotificationsRoot,
  PERMISSION_ERROR,
  success,
  UNKNOWN_ERROR,
  wrap,
} from "common";
import {
  AuthorizationStatus,
  EventType as PlatformEvent,
} from "react-native-notify-kit/dist/types/Notification.js";
import { notifee } from "./notifee";

export interface MobileNotificationsRoot extends NotificationsRoot {
  readonly errorRepository: ErrorRepositoryImpl;
}

/** What the notifications of every phone have in common. */
export abstract class MobileHeadlessLocalNotificationsImpl extends BaseHeadlessLocalNotificationsImpl {
  /** Whatever else the system reports is no concern of the app. */
  static readonly EVENT_TYPE_MAP: ReadonlyMap<PlatformEvent, EventType> = new Map([
    [PlatformEvent.DELIVERED, EventType.Delivered],
    [PlatformEvent.PRESS, EventType.Press],
    [PlatformEvent.ACTION_PRESS, EventType.Press],
    [PlatformEvent.DISMISSED, EventType.Dismissed],
  ]);

  constructor(protected override readonly root: MobileNotificationsRoot) {
    super(root);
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
    return this._try(() => notifee.cancelDisplayedNotification(id));
  }

  hideNotificationDrawer(): Promise<Either> {
    return this._try(async () => notifee.hideNotificationDrawer());
  }

  /** With the data that a press hands back to the app. */
  protected abstract _show(message: LocalNotificationMessage, data: Record<string, string>): Promise<Either>;

  private async _assertHasPermission(): Promise<Either> {
    const settings = await wrap(() => notifee.getNotificationSettings());
    if (!settings.success) {
      return settings;
    }
    // A user who was never asked has not allowed it either.
    return settings.right.authorizationStatus < AuthorizationStatus.AUTHORIZED
      ? this._refuse({
          kind: PERMISSION_ERROR,
          description: "The user has not granted permission to show notifications",
        })
      : success();
  }

  protected async _try<T>(ask: () => Promise<T>): Promise<Either<T>> {
    try {
      return success(await ask());
    } catch (raw) {
      return this._refuse({ kind: UNKNOWN_ERROR, raw });
    }
  }

  protected _refuse(fields: ErrorObject): Either<never> {
    return error(this.root.errorRepository.create(fields));
  }
}
