import { afterAll, vi } from "vitest";
import { device, provideDeviceFeatures } from "../packages/common/src/basics/device";
import { configureDatesAndNumbers } from "../packages/common/src/settings/configureDatesAndNumbers";

// React Native and its libraries read this variable while they are being loaded.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

const deviceBefore = { ...device };

configureDatesAndNumbers();

// Restore the original device for the next test file in the same worker.
afterAll(async () => {
  provideDeviceFeatures(deviceBefore);
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  // Wait for imports in progress, because they can't finish after the worker has ended.
  await vi.dynamicImportSettled();
});
