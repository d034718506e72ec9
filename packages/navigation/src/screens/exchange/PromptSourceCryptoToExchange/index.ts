export { PromptSourceCryptoToExchangeBinding } from "./PromptSourceCryptoToExchangeBinding";
