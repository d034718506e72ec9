export { ListMenuCategoriesBinding } from "./ListMenuCategories";
export { ListNotificationsBinding, NotificationsMenu } from "./ListNotifications";
export { PromptLanguageBinding } from "./PromptLanguage";
export { PromptSignOutBinding } from "./PromptSignOut";
export { PromptThemeBinding } from "./PromptThemeSelect";
