export { LgSecuritySettingsBinding } from "./LgSecuritySettingsBinding";
export { ListSecuritySettingsBinding } from "./ListSecuritySettingsBinding";
