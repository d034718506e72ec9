import type { TestRoot } from "core/testing";
import { act, type ReactNode } from "react";
import { renderApp } from "./renderApp";

/** Renders the screens of a running app, and waits for loads and animations to finish. `click` waits, too. */
export async function renderAndSettle(app: TestRoot, screens: ReactNode) {
  const rendered = renderApp(app.root, screens);
  const settle = (ms = 1500) => act(() => app.tick(ms));
  await settle();
  return {
    ...app,
    ...rendered,
    settle,
    async click(testId: string) {
      act(() => rendered.find(testId).click());
      await settle();
    },
  };
}
