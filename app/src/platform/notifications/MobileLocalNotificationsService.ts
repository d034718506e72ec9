import {
  BusImpl,
  type Disposer,
  type Either,
  isNotificationData,
  type LocalNotificationContext,
} from "common";
import type { LocalNotificationsLocationSourceImpl } from "./LocalNotificationsLocationSource";
import { MobileHeadlessLocalNotificationsImpl } from "./MobileHeadlessLocalNotifications";
import { notifee } from "./notifee";

/** Follows the notifications while the app is in front. */
export class MobileLocalNotificationsService {
  readonly income = new BusImpl<[LocalNotificationContext]>();

  constructor(
    private readonly root: {
      readonly headlessLocalNotifications: { handle(context: LocalNotificationContext): Promise<Either> };
      readonly localNotificationsLocationSource: Pick<
        LocalNotificationsLocationSourceImpl,
        "getInitialContext"
      >;
    },
  ) {}

  subscribe(): Disposer {
    void this._handleInitial();
    return notifee.onForegroundEvent(({ type: platformType, detail: { notification, pressAction } }) => {
      const type = MobileHeadlessLocalNotificationsImpl.EVENT_TYPE_MAP.get(platformType);
      const data: unknown = notification?.data;
      if (type !== undefined && isNotificationData(data)) {
        this._handle({ type, data, id: notification?.id, actionId: pressAction?.id });
      }
    });
  }

  private async _handleInitial(): Promise<void> {
    const initial = await this.root.localNotificationsLocationSource.getInitialContext();
    if (initial.success) {
      this._handle(initial.right);
    }
  }

  private _handle(context: LocalNotificationContext): void {
    this.income.send(context);
    void this.root.headlessLocalNotifications.handle(context);
  }
}
