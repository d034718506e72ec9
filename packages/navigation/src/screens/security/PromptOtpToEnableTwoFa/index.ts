export { EnableTwoFa } from "./EnableTwoFa";
export { PromptOtpToEnableTwoFaBinding } from "./PromptOtpToEnableTwoFaBinding";
