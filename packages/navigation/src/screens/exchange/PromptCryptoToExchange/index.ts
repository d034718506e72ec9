export { LargePromptCryptoToExchangeBinding } from "./LargePromptCryptoToExchangeBinding";
export { LargePromptSourceCryptoToExchangeBinding } from "./LargePromptSourceCryptoToExchangeBinding";
export { PromptCryptoToExchangeBinding } from "./PromptCryptoToExchangeBinding";
export { PromptSourceCryptoToExchangeBinding } from "./PromptSourceCryptoToExchangeBinding";
