export * from "./AddressUriHelper";
export { ADDRESS_ERROR_TEXTS, useGetAddressErrorText } from "./addressErrorTexts";
export { type PaymentReceipt, translateReceiptToUri } from "./paymentLinks";
export * from "./QrCodeHandler";
export * from "./TagIdentification";
export { generateTelegramAuthUrl, getTelegramBotLink, readTelegramSignInResult } from "./telegramLinks";
export { getAddIpFaqLink, urlLinks } from "./urlLinks";
