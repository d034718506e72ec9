export { LgUserSettingsList } from "./LgUserSettingsList";
export { type ProfileItemTone, ProfileSettingsItem } from "./ProfileSettingsItem";
export { BlockText, BlockTitle, SettingsBlock } from "./SettingsBlock";
export { SettingsClickableTag as SettingsCopy } from "./SettingsClickableTag";
export { SettingsGroup } from "./SettingsGroup";
export { SettingsGroupTitle } from "./SettingsGroupTitle";
export { SettingsPage } from "./SettingsPage";
export { UserSettingsList } from "./UserSettingsList";
