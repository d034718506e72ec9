/*
 * Mounts an element directly with React DOM, inside the root and theme providers, and returns the
 * page with helpers to redraw and search it.
 */
import { RootContext, ThemeProvider } from "common/views";
import type { Root } from "core";
import { observer } from "mobx-react-lite";
import { act, type ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { onTestFinished } from "vitest";

// React expects this flag wherever `act` is used, and warns about updates without it.
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

/**
 * As an observer, this redraws the views when the root's theme changes.
 */
const Themed = observer(function Themed({ root, children }: { root: Root; children: ReactNode }) {
  return (
    <RootContext value={root}>
      <ThemeProvider theme={root.appearance.theme}>{children}</ThemeProvider>
    </RootContext>
  );
});

/** Draws views of the app into the page of a test. */
export function drawOnRoot(root: Root, element: ReactNode) {
  const page = document.body.appendChild(document.createElement("div"));
  const drawn = createRoot(page);
  const redraw = (next: ReactNode) => act(() => drawn.render(<Themed root={root}>{next}</Themed>));
  redraw(element);
  // Unmounting comes before removing the page, so effects clean up while their elements are still
  // in the document.
  onTestFinished(() => {
    act(() => drawn.unmount());
    page.remove();
  });
  return {
    page,
    redraw,
    // Throws instead of returning null, so a test fails with the id that it was looking for.
    find(testID: string): HTMLElement {
      const found = page.querySelector<HTMLElement>(`[data-testid="${testID}"]`);
      if (!found) {
        throw new Error(`Nothing drawn has the test id "${testID}"`);
      }
      return found;
    },
  };
}
