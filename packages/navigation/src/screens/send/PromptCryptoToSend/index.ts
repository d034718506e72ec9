export { LargePromptCryptoToSendBinding } from "./LargePromptCryptoToSendBinding";
export { PromptCryptoToSendBinding } from "./PromptCryptoToSendBinding";
