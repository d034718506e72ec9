export { ListNotificationsBinding } from "./ListNotificationsBinding";
export { NotificationsMenu } from "./NotificationsMenu";
