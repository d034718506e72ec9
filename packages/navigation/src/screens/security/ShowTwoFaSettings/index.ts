export { ShowTwoFaStatusBinding } from "./ShowTwoFaStatusBinding";
export { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";
