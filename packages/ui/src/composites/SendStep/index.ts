export * from "./ErrorText";
export * from "./SendCryptoModal";
export * from "./SendTwoFaSpinner";
