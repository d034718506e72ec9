export { LargePromptCryptoToReceiveBinding } from "./LargePromptCryptoToReceiveBinding";
export { PromptCryptoToReceiveBinding } from "./PromptCryptoToReceiveBinding";
