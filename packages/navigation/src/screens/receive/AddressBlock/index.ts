export { ReceiveAddressType } from "./ReceiveAddressType";
export { useReceiveScreenActions } from "./useReceiveScreenActions";
export { WalletInfo } from "./WalletInfo";
