import { createElement, Fragment, type ReactNode } from "react";
import { beforeEach, vi } from "vitest";
import { recoverFromTestTimeout } from "./recoverFromTestTimeout";

// jsdom doesn't lay out pages, so it has no `ResizeObserver`.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// jsdom doesn't support media queries, which views use to read the user's theme and motion settings.
globalThis.matchMedia ??= (media) =>
  ({ media, matches: false, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;

// This component's animations only work after bundling. In tests, its rows always show their actions.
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

beforeEach(({ signal }) => recoverFromTestTimeout(signal));

interface SwipeableProps {
  children: ReactNode;
  renderRightActions?(progress: object, translation: object, methods: object): ReactNode;
}
