export { PromptCryptoToSendBinding } from "./PromptCryptoToSendBinding";
