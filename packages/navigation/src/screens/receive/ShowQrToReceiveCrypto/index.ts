export { LargeShowQrToReceiveCryptoBinding } from "./LargeShowQrToReceiveCryptoBinding";
export { ShowQrToReceiveCryptoBinding } from "./ShowQrToReceiveCryptoBinding";
