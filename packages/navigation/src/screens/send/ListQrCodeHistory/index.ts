export { ListQrCodeHistoryBinding } from "./ListQrCodeHistoryBinding";
