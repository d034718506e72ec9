import type { TestRoot } from "core/testing";
import { act, type ReactNode } from "react";
import { drawApp } from "./drawApp";

/** Draws the screens of an app that runs, and waits until they stand: at first, and after each press. */
export async function drawSettled(app: TestRoot, screens: ReactNode) {
  const drawn = drawApp(app.root, screens);
  const settle = (ms = 1500) => act(() => app.tick(ms));
  await settle();
  return {
    ...app,
    ...drawn,
    settle,
    async click(testId: string) {
      act(() => drawn.find(testId).click());
      await settle();
    },
  };
}
