export { MdCreateWalletBinding } from "./MdCreateWalletBinding";
