import type { Disposer } from "common";

const handlers: (() => boolean)[] = [];

function goBack({ key }: KeyboardEvent): void {
  if (key === "Escape") {
    handlers.toReversed().some((handler) => handler());
  }
}

/**
 * Calls `handler` when the user presses the Escape key, which replaces the phone's back button. As on a phone, the
 * latest handler is called first. If it returns false, the handler before it is called, and so on.
 */
export function listenToBackButton(handler: () => boolean): Disposer {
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
 * Redirects the app's existing entries in the browser history to the start page, because a web page can't delete them.
 */
export function redirectBrowserHistoryToStart(): void {
  // Browsers from before 2026 may not support the Navigation API.
  if ("navigation" in window) {
    for (const { id } of navigation.entries()) {
      invalidatedPages.add(id);
    }
    // Listen in the capture phase, so that the URL is replaced before the navigation library reads it.
    window.addEventListener("popstate", leaveInvalidatedPage, { capture: true });
  }
}
