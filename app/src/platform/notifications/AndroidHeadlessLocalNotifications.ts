import {
  CHANNEL_BLOCKED_ERROR,
  DEFAULT_PRESS_ACTION_ID,
  type Either,
  getInternalPath,
  type LocalNotificationMessage,
  success,
  wrap,
} from "common";
import type { LocationQuery } from "core";
import { platformApiLevel } from "expo-device";
import type {
  DisplayedNotification,
  NotificationPressAction,
} from "react-native-notify-kit/dist/types/Notification.js";
import {
  AndroidCategory,
  type AndroidChannel,
  AndroidDefaults,
  AndroidGroupAlertBehavior,
  AndroidStyle,
  type NotificationAndroid,
} from "react-native-notify-kit/dist/types/NotificationAndroid.js";
import { name as rootComponentName } from "../../../appName.json";
import { AndroidChannelRepositoryImpl } from "./AndroidChannelRepository";
import {
  MobileHeadlessLocalNotificationsImpl,
  type MobileNotificationsRoot,
} from "./MobileHeadlessLocalNotifications";
import { notifee } from "./notifee";

const ORANGE = "#F7931A";
const DAY = 24 * 60 * 60 * 1000;
const VIBRATION = [300, 700];
/**
 * From this Android API level on, a notification's button can only open a link if it also brings the app to the
 * foreground.
 */
const BUTTONS_NEED_SCREEN = 31;
const TEXTS = ["title", "subtitle", "body"];

export interface AndroidNotificationsRoot extends MobileNotificationsRoot {
  readonly locationQuery: LocationQuery;
}

/**
 * Shows each message as an Android notification in the message's channel. If the message belongs to a group, this also
 * shows the group's summary.
 */
export class AndroidHeadlessLocalNotificationsImpl extends MobileHeadlessLocalNotificationsImpl {
  private readonly _repository = new AndroidChannelRepositoryImpl();

  constructor(protected override readonly root: AndroidNotificationsRoot) {
    super(root);
  }

  protected async _show(message: LocalNotificationMessage, data: Record<string, string>): Promise<Either> {
    const { name, light = false, vibrate = false, sound = false } = message;
    const channel = this._repository.getChannel(name, { lights: light, vibration: vibrate, sound });
    const isBlocked = await wrap(() => notifee.isChannelBlocked(channel.id));
    if (!isBlocked.success) {
      return isBlocked;
    }
    if (isBlocked.right) {
      return this._refuse({
        kind: CHANNEL_BLOCKED_ERROR,
        description: "The user blocked the notification channel",
      });
    }
    return wrap(() => this._display(toMarkup(message), data, getSharedSettings(message, channel)));
  }

  /** Removes a notification. If no other notification of its group is left, this also removes the group's summary. */
  override async cancelNotification(id: string): Promise<Either> {
    const displayed = await this._getDisplayedNotifications();
    if (!displayed.success) {
      return displayed;
    }
    const groupId = displayed.right.find((other) => other.id === id)?.notification.android?.groupId;
    const [summary, notification] = await Promise.all([
      groupId === undefined ? success() : this._cancelLoneGroupSummary(id, groupId, displayed.right),
      super.cancelNotification(id),
    ]);
    return summary.success ? notification : summary;
  }

  /**
   * Call this when the user has dismissed a notification. It removes the summary of the notification's group if no
   * other notification of the group is left.
   */
  async disposeNotification(id: string, groupId?: string): Promise<Either> {
    if (groupId === undefined) {
      return success();
    }
    const displayed = await this._getDisplayedNotifications();
    return displayed.success ? this._cancelLoneGroupSummary(id, groupId, displayed.right) : displayed;
  }

  private async _display(
    message: LocalNotificationMessage,
    data: Record<string, string>,
    shared: NotificationAndroid,
  ): Promise<void> {
    const { title, body, url, icon, image, group, actions, ttl, requireInteraction } = message;
    const summary =
      group &&
      notifee.displayNotification({
        id: group.id,
        title: group.title,
        ...(group.subtitle && { subtitle: group.subtitle }),
        ...(group.body && { body: group.body }),
        android: { ...shared, groupSummary: true },
      });
    const timeoutAfter = ttl && ttl > 0 ? ttl * 1000 : requireInteraction ? undefined : DAY;
    const notification = async () =>
      notifee.displayNotification({
        ...(title !== undefined && { title }),
        ...(body !== undefined && { body }),
        data,
        android: {
          ...shared,
          ...(actions && {
            actions: await Promise.all(
              actions.map(async (button) => ({
                pressAction: await this._getActionByUrl(button.action, button.url),
                title: button.title,
                ...(button.icon && { icon: button.icon }),
              })),
            ),
          }),
          pressAction: await this._getActionByUrl(DEFAULT_PRESS_ACTION_ID, url),
          ...(icon && { largeIcon: icon }),
          ...((image || body) && { style: getStyle(message) }),
          ...(timeoutAfter !== undefined && { timeoutAfter }),
        },
      });
    await Promise.all([summary, notification()]);
  }

  /**
   * Returns the action for a press on the notification or on one of its buttons. The action brings the app to the
   * foreground, unless the app can stay in the background and open the link in another app.
   */
  private async _getActionByUrl(id: string, link: string | undefined): Promise<NotificationPressAction> {
    const needsScreen = id !== DEFAULT_PRESS_ACTION_ID && (platformApiLevel ?? 0) >= BUTTONS_NEED_SCREEN;
    return !needsScreen && (await this._getIfLocatorCouldBeOpenedInBackground(link))
      ? { id }
      : { id, mainComponent: rootComponentName };
  }

  private async _getIfLocatorCouldBeOpenedInBackground(link: string | undefined): Promise<boolean> {
    const { locationQuery, locatorParser } = this.root;
    if (!link || getInternalPath(locatorParser.parse(link)) !== undefined) {
      return false;
    }
    const canOpen = await wrap(() => locationQuery.canOpen(link));
    return canOpen.success && canOpen.right;
  }

  private async _cancelLoneGroupSummary(
    id: string,
    groupId: string,
    displayed: readonly DisplayedNotification[],
  ): Promise<Either> {
    const others = displayed.filter(
      (other) => other.id !== id && other.notification.android?.groupId === groupId,
    );
    const [other] = others;
    return others.length === 1 && other?.id !== undefined && other.notification.android?.groupSummary
      ? super.cancelNotification(other.id)
      : success();
  }

  private _getDisplayedNotifications(): Promise<Either<DisplayedNotification[]>> {
    return wrap(() => notifee.getDisplayedNotifications());
  }
}

/**
 * Escapes the texts of a message, because the notification library reads them as HTML. Otherwise, a text would be cut
 * off before "<0.5 BTC".
 */
function toMarkup(message: LocalNotificationMessage): LocalNotificationMessage {
  return JSON.parse(JSON.stringify(message), (name, value) =>
    TEXTS.includes(name) && typeof value === "string"
      ? value.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`).replaceAll("\n", "<br>")
      : value,
  );
}

function getStyle({ title, body = "", icon, image }: LocalNotificationMessage): NotificationAndroid["style"] {
  return image
    ? {
        type: AndroidStyle.BIGPICTURE,
        picture: image,
        ...(icon && { largeIcon: icon }),
        ...(title && { title }),
        ...(body && { summary: body }),
      }
    : { type: AndroidStyle.BIGTEXT, text: body, ...(title && { title }) };
}

/** The settings that a notification shares with the summary of its group. */
function getSharedSettings(
  { light, vibrate, sound, group }: LocalNotificationMessage,
  channel: AndroidChannel,
): NotificationAndroid {
  const hasLight = light ?? channel.lights ?? false;
  const hasVibration = vibrate ?? channel.vibration ?? false;
  const hasSound = sound ?? channel.sound !== undefined;
  const defaults = [
    ...(hasLight ? [AndroidDefaults.LIGHTS] : []),
    ...(hasVibration ? [AndroidDefaults.VIBRATE] : []),
    ...(hasSound ? [AndroidDefaults.SOUND] : []),
  ];
  return {
    autoCancel: false,
    category: group ? AndroidCategory.EVENT : AndroidCategory.PROMO,
    channelId: channel.id,
    // The library rejects an empty list. Without any list, it would use all defaults, and Android 7 would play a sound.
    // So pass VIBRATE, which has no effect without a vibration pattern.
    defaults: defaults.length > 0 ? defaults : [AndroidDefaults.VIBRATE],
    ...(hasLight && { lights: [channel.lightColor ?? "white", 300, 700] }),
    ...(hasVibration && { vibrationPattern: channel.vibrationPattern ?? VIBRATION }),
    ...(hasSound && { sound: channel.sound ?? "default" }),
    localOnly: !group,
    lightUpScreen: group !== undefined,
    importance: channel.importance,
    visibility: channel.visibility,
    smallIcon: "ic_small_icon",
    color: ORANGE,
    ...(group && { groupId: group.id }),
    groupAlertBehavior: AndroidGroupAlertBehavior.CHILDREN,
  };
}
