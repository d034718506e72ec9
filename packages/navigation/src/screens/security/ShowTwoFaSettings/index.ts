export { ShowTwoFaStatusBinding } from "./ShowTwoFaStatusBinding";
export { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";
export { useLeaveTwoFaSettings } from "./useLeaveTwoFaSettings";
