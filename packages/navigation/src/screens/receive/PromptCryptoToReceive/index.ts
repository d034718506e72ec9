export { PromptCryptoToReceiveBinding } from "./PromptCryptoToReceiveBinding";
