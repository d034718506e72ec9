export * from "./MdCreateWalletBinding";
