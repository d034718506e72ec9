export { PromptNewWalletBinding } from "./PromptNewWalletBinding";
