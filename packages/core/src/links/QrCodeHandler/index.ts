export * from "./QrCodeHandlerImpl";
