export { ScanQrCodeScannerBinding } from "./ScanQrCodeScannerBinding";
