import { type RefObject, useCallback } from "react";
import type { View } from "react-native";
import type { InitialFocusRef } from "../../controls";
import { useCoverLowerLayers } from "./Layers";

const FOCUSABLE = "a[href], button, input, select, textarea, [tabindex]";

/**
 * Focuses the view itself, and keeps the Tab key inside it. If the view has no label, its heading becomes the label.
 * When `isShown` becomes false or the view is unmounted, the previously focused element gets the focus back, unless the
 * user has moved the focus elsewhere.
 */
export function useModalFocus(view: RefObject<View | null>, isShown: boolean): InitialFocusRef | undefined {
  const takeFocus = useCallback(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!element) {
      return undefined;
    }
    const previous = document.activeElement;
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === "Tab") {
        const controls = [...element.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
          (control) => control.tabIndex >= 0 && control.offsetParent !== null,
        );
        const [edge, next] = event.shiftKey ? [controls[0], controls.at(-1)] : [controls.at(-1), controls[0]];
        if (document.activeElement === edge || (event.shiftKey && document.activeElement === element)) {
          event.preventDefault();
          next?.focus();
        }
      }
    };
    element.ariaLabel ??= element.querySelector("[role=heading]")?.textContent ?? null;
    element.focus({ preventScroll: true });
    element.addEventListener("keydown", onKeyDown);
    return () => {
      element.removeEventListener("keydown", onKeyDown);
      const { activeElement } = document;
      const isFree = activeElement === document.body || element.contains(activeElement);
      if (isFree && previous instanceof HTMLElement) {
        previous.focus({ preventScroll: true });
      }
    };
  }, [view]);
  useCoverLowerLayers(isShown, takeFocus);
  return undefined;
}
