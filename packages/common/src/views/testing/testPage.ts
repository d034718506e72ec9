import { createElement, Fragment, type ReactNode } from "react";
import { beforeEach, vi } from "vitest";
import { startAfresh } from "./lateTests";

// jsdom does no layout, so it has no observer of sizes either.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// Nor does it answer media queries, by which views ask for the user's theme and for less motion.
globalThis.matchMedia ??= (media) =>
  ({ media, matches: false, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;

// Only the bundler can prepare the animations of this one. In tests its rows stand open.
vi.mock("react-native-gesture-handler/ReanimatedSwipeable", () => ({
  default: ({ children, renderRightActions }: SwipeableProps) => [
    createElement(Fragment, { key: "row" }, children),
    createElement(
      Fragment,
      { key: "actions" },
      renderRightActions?.({ value: 1 }, { value: 0 }, { openRight() {}, close() {} }),
    ),
  ],
}));

beforeEach(({ signal }) => startAfresh(signal));

interface SwipeableProps {
  children: ReactNode;
  renderRightActions?(progress: object, translation: object, methods: object): ReactNode;
}
