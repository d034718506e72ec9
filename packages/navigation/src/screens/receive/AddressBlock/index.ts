export { ReceiveAddressType } from "./ReceiveAddressType";
export { WalletInfo } from "./WalletInfo";
