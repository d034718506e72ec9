export { PromptNewWalletBinding } from "./PromptNewWallet";
export { ShowWalletBinding } from "./ShowWallet";
