export { LargePromptConfirmationToSendCryptoBinding } from "./LargePromptConfirmationToSendCryptoBinding";
export { PromptConfirmationToSendCryptoBinding } from "./PromptConfirmationToSendCryptoBinding";
