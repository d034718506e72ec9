export { ChangeTwoFaSettings } from "./ChangeTwoFaSettings";
export { PromptOtpToChangeTwoFaSettingsBinding } from "./PromptOtpToChangeTwoFaSettingsBinding";
