export * from "./KeyValueStore";
export * from "./os";
export * from "./StoredValue";
export * from "./UniversalDeviceInfo";
export * from "./urlLinks";
export * from "./useBalanceCryptoValue";
export * from "./useKeyboardDismiss";
