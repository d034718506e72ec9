import { afterAll, vi } from "vitest";
import { device, provideDevice } from "../packages/common/src/basics/device";
import { configureLibraries } from "../packages/common/src/settings/configureLibraries";

// React Native and its libraries ask for this name before any module runs.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

const deviceBefore = { ...device };

configureLibraries();

// The next file of the same worker begins with the device as it was.
afterAll(async () => {
  provideDevice(deviceBefore);
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  // What is still being loaded can't arrive once the worker is gone.
  await vi.dynamicImportSettled();
});
