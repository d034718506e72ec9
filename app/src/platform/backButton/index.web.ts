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
