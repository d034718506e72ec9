import { afterAll, vi } from "vitest";

// React Native and its libraries ask for this name before any module runs.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

// The next file of the same worker begins with the device as it was.
afterAll(async () => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  // What is still being loaded can't arrive once the worker is gone.
  await vi.dynamicImportSettled();
});
