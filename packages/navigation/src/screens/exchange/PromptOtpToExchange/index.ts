export { LargePromptOtpToExchangeBinding } from "./LargePromptOtpToExchangeBinding";
export { PromptOtpToExchangeBinding } from "./PromptOtpToExchangeBinding";
