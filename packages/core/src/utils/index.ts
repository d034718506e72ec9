export { browserStorage, DeviceKeyValueStore } from "./KeyValueStore";
export { getOSKind, OSKind } from "./os";
export * from "./StoredValue";
export { UniversalDeviceInfoImpl } from "./UniversalDeviceInfo";
export { getAddIpFaqLink, urlLinks } from "./urlLinks";
export { useBalanceCryptoValue } from "./useBalanceCryptoValue";
export { useKeyboardDismiss } from "./useKeyboardDismiss";
