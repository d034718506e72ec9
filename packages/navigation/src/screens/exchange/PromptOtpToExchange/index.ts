export { PromptOtpToExchangeBinding } from "./PromptOtpToExchangeBinding";
