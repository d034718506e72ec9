export { PromptNewWalletBinding } from "./PromptNewWallet";
export { LargeShowWalletBinding, ShowWalletBinding } from "./ShowWallet";
