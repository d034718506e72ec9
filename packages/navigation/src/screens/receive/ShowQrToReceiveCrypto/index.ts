export { ShowQrToReceiveCryptoBinding } from "./ShowQrToReceiveCryptoBinding";
