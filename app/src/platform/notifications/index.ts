export { AndroidChannelRepositoryImpl } from "./AndroidChannelRepository";
export { CommonPrepareNotificationsService } from "./CommonPrepareNotifications";
export { HeadlessLocalNotificationsFactory } from "./HeadlessLocalNotificationsFactory";
export { LocalNotificationsLocationSourceImpl } from "./LocalNotificationsLocationSource";
export { MobileHeadlessLocalNotificationsImpl } from "./MobileHeadlessLocalNotifications";
export { MobileLocalNotificationsService } from "./MobileLocalNotificationsService";
export { MobileNotificationPermissionsImpl } from "./MobileNotificationPermissions";
export { notifee } from "./notifee";
