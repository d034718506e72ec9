import { AccessibilityInfo, type Text, TextInput, type View } from "react-native";

/** If a screen reader is turned on, moves it to the view, unless the user is about to type something. */
export async function focusForScreenReader(view: View | Text): Promise<void> {
  if ((await AccessibilityInfo.isScreenReaderEnabled()) && !TextInput.State.currentlyFocusedInput()) {
    // Screen readers can only move to accessible views.
    view.setNativeProps({ accessible: true });
    AccessibilityInfo.sendAccessibilityEvent(view, "focus");
  }
}
