export { LargeListQrCodeHistoryBinding } from "./LargeListQrCodeHistoryBinding";
export { ListQrCodeHistoryBinding } from "./ListQrCodeHistoryBinding";
