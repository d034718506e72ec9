// React Native and its libraries ask for this name before any module runs.
(globalThis as { __DEV__?: boolean }).__DEV__ = true;

// jsdom does no layout, so it has no observer of sizes either.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// Nor does it answer media queries, by which views ask for the user's theme and for less motion.
globalThis.matchMedia ??= (media) =>
  ({ media, matches: false, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;
