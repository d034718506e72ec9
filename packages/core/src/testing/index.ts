export { createSeededRandom } from "./createSeededRandom";
export * from "./createTestRoot";
export { MessageRewriter } from "./MessageRewriter";
export type { TestBiometricKeys } from "./TestBiometricKeys";
export { type TestDevice, TestKeyValueStore } from "./TestDevice";
export type { TestServerConnection } from "./TestServerConnection";
export { splitNameList, trackStartedServices } from "./trackStartedServices";
