export { LargePromptOtpToSendCryptoBinding } from "./LargePromptOtpToSendCryptoBinding";
export { PromptOtpToSendCryptoBinding } from "./PromptOtpToSendCryptoBinding";
