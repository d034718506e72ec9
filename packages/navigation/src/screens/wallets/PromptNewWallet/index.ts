export { LargePromptNewWalletBinding } from "./LargePromptNewWalletBinding";
export { PromptNewWalletBinding } from "./PromptNewWalletBinding";
