/*
 * Creates the notification service for iPhones, because the bundler prefers files ending in
 * `.ios.ts` when building for iOS.
 */
import { IosHeadlessLocalNotificationsImpl } from "./IosHeadlessLocalNotifications";
import type { MobileNotificationsRoot } from "./MobileHeadlessLocalNotifications";

export class HeadlessLocalNotificationsFactory {
  constructor(private readonly root: MobileNotificationsRoot) {}

  create(): IosHeadlessLocalNotificationsImpl {
    return new IosHeadlessLocalNotificationsImpl(this.root);
  }
}
