/*
 * Creates the Android notification service, whose root must also offer `locationQuery` for
 * checking whether links can be opened.
 */
import {
  AndroidHeadlessLocalNotificationsImpl,
  type AndroidNotificationsRoot,
} from "./AndroidHeadlessLocalNotifications";

export class HeadlessLocalNotificationsFactory {
  constructor(private readonly root: AndroidNotificationsRoot) {}

  create(): AndroidHeadlessLocalNotificationsImpl {
    return new AndroidHeadlessLocalNotificationsImpl(this.root);
  }
}
