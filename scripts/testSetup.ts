import { afterAll, vi } from "vitest";
import { device, provideDevice } from "../packages/common/src/basics/device";
import { configureBigNumber } from "../packages/common/src/money/numeric";
import { extendDayjs } from "../packages/common/src/time/extendDayjs";

// React Native and its libraries ask for this name before any module runs.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

const deviceBefore = { ...device };

// As the app does when it starts.
configureBigNumber();
extendDayjs();

// The next file of the same worker begins with the device as it was.
afterAll(async () => {
  provideDevice(deviceBefore);
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  // What is still being loaded can't arrive once the worker is gone.
  await vi.dynamicImportSettled();
});
