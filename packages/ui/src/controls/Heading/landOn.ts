import { AccessibilityInfo, type Text, TextInput, type View } from "react-native";

/** Leads the screen reader there, unless the user is about to write. */
export function landOn(view: View | Text): void {
  if (!TextInput.State.currentlyFocusedInput()) {
    // It goes nowhere else.
    view.setNativeProps({ accessible: true });
    AccessibilityInfo.sendAccessibilityEvent(view, "focus");
  }
}
