export { ListMenuCategoriesBinding } from "./ListMenuCategories";
export { ListNotificationSettingsBinding } from "./ListNotificationSettings";
export { ListNotificationsBinding, NotificationsMenu } from "./ListNotifications";
export { AffiliateProgramBinding, ListAffiliateSettingsBinding } from "./PromptAffiliateProgram";
export { PromptLanguageBinding } from "./PromptLanguage";
export { PromptSignOutBinding } from "./PromptSignOut";
export { PromptThemeBinding } from "./PromptThemeSelect";
