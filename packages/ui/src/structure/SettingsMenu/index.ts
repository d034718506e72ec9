export { LgUserSettingsList } from "./LgUserSettingsList";
export { SettingsClickableTag as SettingsCopy } from "./SettingsClickableTag";
export { SettingsGroupTitle } from "./SettingsGroupTitle";
export { UserSettingsList } from "./UserSettingsList";
