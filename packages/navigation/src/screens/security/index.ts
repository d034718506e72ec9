export { LgSecuritySettingsBinding, ListSecuritySettingsBinding } from "./ListSecuritySettings";
