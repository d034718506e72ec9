export { createRandom } from "./createRandom";
export * from "./createTestRoot";
export { readNames, watchMembers } from "./rootMembers";
export type { TestBiometricKeys } from "./TestBiometricKeys";
export { type TestDevice, TestKeyValueStore } from "./TestDevice";
export type { TestNetwork } from "./TestNetwork";
