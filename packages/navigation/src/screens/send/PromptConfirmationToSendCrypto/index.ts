export { PromptConfirmationToSendCryptoBinding } from "./PromptConfirmationToSendCryptoBinding";
