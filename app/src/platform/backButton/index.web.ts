import type { Disposer } from "common";

const handlers: (() => boolean)[] = [];

function goBack({ key }: KeyboardEvent): void {
  if (key === "Escape") {
    handlers.toReversed().some((handler) => handler());
  }
}

/**
 * Handles the Escape key. As on a phone, the latest handler is called first, and the next one only if it returns false.
 */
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

/**
 * A page can't clear the browser's history. Instead, each of the pages visited so far turns into the start page when
 * the user returns to it.
 */
export function invalidateBrowserHistory(): void {
  // Browsers from before 2026 may not support this.
  if ("navigation" in window) {
    for (const { id } of navigation.entries()) {
      invalidatedPages.add(id);
    }
    // Listen in the capture phase, before the navigation reads the new address.
    window.addEventListener("popstate", leaveInvalidatedPage, { capture: true });
  }
}
