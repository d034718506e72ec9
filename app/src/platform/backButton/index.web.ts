import type { Disposer } from "common";

const handlers: (() => boolean)[] = [];

function goBack({ key }: KeyboardEvent): void {
  if (key === "Escape") {
    handlers.toReversed().some((handler) => handler());
  }
}

/** The Escape key. As on a phone, the latest handler is asked first and the first that acts ends it. */
export function onHardwareBack(handler: () => boolean): Disposer {
  if (handlers.length === 0) {
    window.addEventListener("keydown", goBack);
  }
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index !== -1) {
      handlers.splice(index, 1);
    }
  };
}

const invalidatedPages = new Set<string>();

function leaveInvalidatedPage(): void {
  if (invalidatedPages.has(navigation.currentEntry?.id ?? "")) {
    history.replaceState(null, "", "/");
  }
}

/** Nobody can empty the browser's list of pages. Each of them becomes the start page when someone returns to it. */
export function invalidateBrowserHistory(): void {
  // Missing in browsers from before 2026.
  if ("navigation" in window) {
    for (const { id } of navigation.entries()) {
      invalidatedPages.add(id);
    }
    // Before the navigation looks where it is.
    window.addEventListener("popstate", leaveInvalidatedPage, { capture: true });
  }
}
