export { PromptBuyCryptoBinding } from "./PromptBuyCryptoBinding";
