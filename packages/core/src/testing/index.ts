export { createSeededRandom } from "./createSeededRandom";
export * from "./createTestRoot";
export { splitNames, trackRootMembers } from "./rootMembers";
export type { TestBiometricKeys } from "./TestBiometricKeys";
export { type TestDevice, TestKeyValueStore } from "./TestDevice";
export type { TestNetwork } from "./TestNetwork";
