export { PromptOtpToLimitBinding, PromptOtpToLimitRemovalBinding } from "./PromptOtpToLimitBinding";
