// React Native and its libraries ask for this name before any module runs.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

// jsdom does no layout, so it has no observer of sizes either.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
