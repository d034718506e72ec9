export { ListNotificationSettingsBinding } from "./ListNotificationSettingsBinding";
