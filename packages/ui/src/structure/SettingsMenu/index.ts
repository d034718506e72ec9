export * from "./LgUserSettingsList";
export { SettingsClickableTag as SettingsCopy } from "./SettingsClickableTag";
export * from "./SettingsGroupTitle";
export * from "./UserSettingsList";
