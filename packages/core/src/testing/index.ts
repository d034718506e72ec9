export * from "./createTestRoot";
export { type TestDevice, TestKeyValueStore } from "./TestDevice";
export type { TestNetwork } from "./TestNetwork";
export type { TestRootService } from "./TestRootService";
