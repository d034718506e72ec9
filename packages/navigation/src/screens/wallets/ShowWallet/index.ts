export { ShowWalletBinding } from "./ShowWalletBinding";
