import { type Either, type MessageContext, success } from "common";
import { IosChannelRepositoryImpl } from "./IosChannelRepository";
import { MobileHeadlessLocalNotificationsImpl } from "./MobileHeadlessLocalNotifications";
import { notifee } from "./notifee";

/** Shows messages as an iPhone's notifications, which gathers them by itself. */
export class IosHeadlessLocalNotificationsImpl extends MobileHeadlessLocalNotificationsImpl {
  private readonly _repository = new IosChannelRepositoryImpl();

  async scheduleNotification(context: MessageContext): Promise<Either> {
    const permission = await this._assertHasPermission();
    if (!permission.success) {
      return permission;
    }
    const data = this._wrapContext(context);
    if (!data.success) {
      return data;
    }
    const { name, title, body, image, sound, group } = context.message;
    const channel = this._repository.getChannel(name);
    const hasSound = sound ?? channel !== undefined;
    const shown = await this._try(() =>
      notifee.displayNotification({
        ...(title !== undefined && { title }),
        ...(body !== undefined && { body }),
        data: data.right,
        ios: {
          ...(image && { attachments: [{ url: image }] }),
          ...(hasSound && { sound: channel?.sound ?? "default" }),
          ...(group && { threadId: group.id }),
          foregroundPresentationOptions: { banner: true, list: true, badge: true, sound: true },
        },
      }),
    );
    return shown.success ? success() : shown;
  }

  /** A thread ends with its last notification. */
  async disposeNotification(): Promise<Either> {
    return success();
  }
}
