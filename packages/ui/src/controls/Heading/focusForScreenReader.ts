import { AccessibilityInfo, type Text, TextInput, type View } from "react-native";

/** Leads the screen reader there, if there is one, unless the user is about to write. */
export async function focusForScreenReader(view: View | Text): Promise<void> {
  if ((await AccessibilityInfo.isScreenReaderEnabled()) && !TextInput.State.currentlyFocusedInput()) {
    // It goes nowhere else.
    view.setNativeProps({ accessible: true });
    AccessibilityInfo.sendAccessibilityEvent(view, "focus");
  }
}
