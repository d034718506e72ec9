import { AccessibilityInfo, type Text, TextInput, type View } from "react-native";

/**
 * Moves the screen reader to the view. Does nothing if no screen reader is turned on, or if the user is about to type
 * something.
 */
export async function focusForScreenReader(view: View | Text): Promise<void> {
  if ((await AccessibilityInfo.isScreenReaderEnabled()) && !TextInput.State.currentlyFocusedInput()) {
    // Screen readers can only move to accessible views.
    view.setNativeProps({ accessible: true });
    AccessibilityInfo.sendAccessibilityEvent(view, "focus");
  }
}
