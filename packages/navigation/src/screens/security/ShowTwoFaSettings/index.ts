export { ShowTwoFaStatusBinding } from "./ShowTwoFaStatusBinding";
export { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";
export { useLeaveSettings } from "./useLeaveSettings";
