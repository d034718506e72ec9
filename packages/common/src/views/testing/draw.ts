import { act, type ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { onTestFinished } from "vitest";

(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

/** Draws views into the page of a test. */
export function draw(element: ReactNode) {
  const page = document.body.appendChild(document.createElement("div"));
  const root = createRoot(page);
  const redraw = (next: ReactNode) => act(() => root.render(next));
  redraw(element);
  onTestFinished(() => {
    act(() => root.unmount());
    page.remove();
  });
  const find = (testID: string): HTMLElement => {
    const found = page.querySelector<HTMLElement>(`[data-testid="${testID}"]`);
    if (!found) {
      throw new Error(`Nothing drawn has the test id "${testID}"`);
    }
    return found;
  };
  return {
    page,
    redraw,
    find,
    type: (testID: string, text: string) => typeInto(find(testID), text),
  };
}

/** Puts a text into a field. */
export function typeInto(field: Element | null | undefined, text: string): void {
  if (!field) {
    throw new Error(`There is no field for "${text}"`);
  }
  act(() => {
    // React hears of a change only when the field itself did not store it.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
    field.dispatchEvent(new Event("input", { bubbles: true }));
  });
}
