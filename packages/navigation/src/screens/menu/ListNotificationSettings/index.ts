export { LargeListNotificationSettingsBinding } from "./LargeListNotificationSettingsBinding";
export { ListNotificationSettingsBinding } from "./ListNotificationSettingsBinding";
