export { BaseCard } from "./BaseCard";
export { PromptBaseCryptoBinding, PromptBaseFiatBinding } from "./baseCurrencyBindings";
