export { GeneratePayMeLinkBinding } from "./GeneratePayMeLink";
export { LargeListInputAddressesBinding, ListInputAddressesBinding } from "./ListInputAddresses";
export { LargePromptAddressFormatBinding, PromptAddressFormatBinding } from "./PromptAddressFormat";
export { PromptBuyCryptoBinding } from "./PromptBuyCrypto";
export { PromptCryptoToReceiveBinding } from "./PromptCryptoToReceive";
export { PromptInputNetworkBinding } from "./PromptInputNetwork";
export { LargePromptReceiveNetworkBinding, PromptReceiveNetworkBinding } from "./PromptReceiveNetwork";
export { ShowQrBinding } from "./ShowQr";
export { ShowQrToReceiveCryptoBinding } from "./ShowQrToReceiveCrypto";
