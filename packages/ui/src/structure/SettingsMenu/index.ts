export { LgUserSettingsList } from "./LgUserSettingsList";
export { SettingsClickableTag as SettingsCopy } from "./SettingsClickableTag";
export { SettingsGroup } from "./SettingsGroup";
export { SettingsGroupTitle } from "./SettingsGroupTitle";
export { UserSettingsList } from "./UserSettingsList";
