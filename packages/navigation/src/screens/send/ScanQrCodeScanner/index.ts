export { LargeShowQrCodeScannerBinding, ShowQrCodeScannerBinding } from "./bindings";
