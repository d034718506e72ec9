import type { Text, View } from "react-native";

/** Moves the focus to the view, unless the user is about to type something. */
export function focusForScreenReader(view: View | Text): void {
  const element = view as unknown as HTMLElement;
  if (!document.activeElement?.matches("input, textarea")) {
    if (!element.hasAttribute("tabindex")) {
      element.tabIndex = -1;
    }
    element.focus({ preventScroll: true });
  }
}
