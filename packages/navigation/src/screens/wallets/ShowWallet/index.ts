export { LargeShowWalletBinding } from "./LargeShowWalletBinding";
export { ShowWalletBinding } from "./ShowWalletBinding";
