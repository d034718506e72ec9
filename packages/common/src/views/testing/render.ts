/*
 * Renders React elements into a new `div` of the document and returns helpers to find, rerender
 * and type. The page is removed when the current test finishes, so `render` has to be called while
 * a test is running.
 */
import { act, type ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { onTestFinished } from "vitest";

// React warns about `act` calls unless this flag is set.
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

export function render(element: ReactNode) {
  const page = document.body.appendChild(document.createElement("div"));
  const root = createRoot(page);
  const rerender = (next: ReactNode) => act(() => root.render(next));
  rerender(element);
  onTestFinished(() => {
    // Unmount first, so that effects are cleaned up while their elements are still in the
    // document.
    act(() => root.unmount());
    page.remove();
  });
  const find = (testID: string): HTMLElement => {
    const found = page.querySelector<HTMLElement>(`[data-testid="${testID}"]`);
    if (!found) {
      throw new Error(`No rendered element has the test ID "${testID}"`);
    }
    return found;
  };
  return {
    page,
    rerender,
    find,
    type: (testID: string, text: string) => typeInto(find(testID), text),
  };
}

export function typeInto(field: Element | null | undefined, text: string): void {
  if (!field) {
    throw new Error(`No text field is available for "${text}"`);
  }
  act(() => {
    // Use the setter of the prototype, because React overrides the field's own `value` setter and ignores changes that
    // were made with it.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
    // React listens at the root, so the event has to bubble.
    field.dispatchEvent(new Event("input", { bubbles: true }));
  });
}
