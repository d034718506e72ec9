export { QrCodeHandlerImpl } from "./QrCodeHandlerImpl";
