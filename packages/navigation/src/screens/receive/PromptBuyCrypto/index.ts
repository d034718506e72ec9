export { LargePromptBuyCryptoBinding } from "./LargePromptBuyCryptoBinding";
export { PromptBuyCryptoBinding } from "./PromptBuyCryptoBinding";
