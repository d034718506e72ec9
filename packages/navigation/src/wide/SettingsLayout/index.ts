export { SettingsLayoutContainer } from "./SettingsLayoutContainer";
