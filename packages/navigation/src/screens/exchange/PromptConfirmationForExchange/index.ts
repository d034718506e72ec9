export { LargePromptConfirmationForExchangeBinding } from "./LargePromptConfirmationForExchangeBinding";
export { PromptConfirmationForExchangeBinding } from "./PromptConfirmationForExchangeBinding";
