import { type Either, type LocalNotificationMessage, success, wrap } from "common";
import { IosChannelRepositoryImpl } from "./IosChannelRepository";
import { MobileHeadlessLocalNotificationsImpl } from "./MobileHeadlessLocalNotifications";
import { notifee } from "./notifee";

/** Shows messages as iOS notifications. iOS groups them by their thread ID. */
export class IosHeadlessLocalNotificationsImpl extends MobileHeadlessLocalNotificationsImpl {
  private readonly _repository = new IosChannelRepositoryImpl();

  protected _show(
    { name, title, body, image, sound, group }: LocalNotificationMessage,
    data: Record<string, string>,
  ): Promise<Either> {
    const channel = this._repository.getChannel(name);
    const hasSound = sound ?? channel !== undefined;
    return wrap(async () => {
      await notifee.displayNotification({
        ...(title !== undefined && { title }),
        ...(body !== undefined && { body }),
        data,
        ios: {
          ...(image && { attachments: [{ url: image }] }),
          ...(hasSound && { sound: channel?.sound ?? "default" }),
          ...(group && { threadId: group.id }),
          foregroundPresentationOptions: { banner: true, list: true, badge: true, sound: true },
        },
      });
    });
  }

  /** There is nothing to clean up, because iOS removes a group of notifications together with its last notification. */
  async disposeNotification(): Promise<Either> {
    return success();
  }
}
