export * from "./SelectionCryptoTitle";
export * from "./SelectionCryptoTopMessage";
