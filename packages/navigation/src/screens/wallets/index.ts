export { LargePromptNewWalletBinding, PromptNewWalletBinding } from "./PromptNewWallet";
