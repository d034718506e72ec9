export * from "./NotifyAboutSuccessfulExchange";
export * from "./PromptConfirmationForExchange";
export * from "./PromptCryptoToExchange";
export * from "./PromptExchangeReceipt";
export * from "./PromptOtpToExchange";
export * from "./PromptSourceCryptoToExchange";
