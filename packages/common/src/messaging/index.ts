export { BaseHeadlessLocalNotificationsImpl, type NotificationsRoot } from "./BaseHeadlessLocalNotifications";
export { HeadlessMessagingHelperImpl } from "./HeadlessMessagingHelper";
export { MessageHandlerImpl } from "./MessageHandler";
export {
  DEFAULT_PRESS_ACTION_ID,
  EventType,
  getNotificationLink,
  isNotificationData,
  type LocalNotificationContext,
  type LocalNotificationMessage,
  type MessageContext,
} from "./messages";
export { NotificationLinksImpl } from "./NotificationLinks";
