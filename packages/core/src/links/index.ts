export * from "./AddressUriHelper";
export * from "./addressErrorTexts";
export * from "./paymentLinks";
export * from "./QrCodeHandler";
export * from "./TagIdentification";
