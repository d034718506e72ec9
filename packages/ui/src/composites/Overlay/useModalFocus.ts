import { type RefObject, useEffect } from "react";
import { AccessibilityInfo, Keyboard, type View } from "react-native";

/** Takes the keyboard away and leads the screen reader into the view. */
export function useModalFocus(view: RefObject<View | null>, isShown: boolean): void {
  useEffect(() => {
    if (isShown) {
      Keyboard.dismiss();
      if (view.current) {
        AccessibilityInfo.sendAccessibilityEvent(view.current, "focus");
      }
    }
  }, [view, isShown]);
}
