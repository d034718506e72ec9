import type { Text, View } from "react-native";

/** Leads the focus there, unless the user is about to write. */
export function focusForScreenReader(view: View | Text): void {
  const element = view as unknown as HTMLElement;
  if (!document.activeElement?.matches("input, textarea")) {
    if (!element.hasAttribute("tabindex")) {
      element.tabIndex = -1;
    }
    element.focus({ preventScroll: true });
  }
}
