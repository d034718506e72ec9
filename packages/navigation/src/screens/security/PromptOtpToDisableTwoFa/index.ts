export { DisableTwoFa } from "./DisableTwoFa";
export { PromptOtpToDisableTwoFaBinding } from "./PromptOtpToDisableTwoFaBinding";
