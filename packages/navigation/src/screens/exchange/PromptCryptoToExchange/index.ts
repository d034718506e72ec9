export { PromptCryptoToExchangeBinding } from "./PromptCryptoToExchangeBinding";
