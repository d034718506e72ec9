export { PromptOtpToSendCryptoBinding } from "./PromptOtpToSendCryptoBinding";
