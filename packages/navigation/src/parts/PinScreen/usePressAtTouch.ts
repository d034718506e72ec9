import { isMeantForAnother } from "common/views";
import { useRef } from "react";
import type { GestureResponderEvent } from "react-native";

/**
 * Presses when the finger comes down: fast typists put the next one down before they lift it, and such a touch never
 * becomes a press of its own. A press without a touch comes from a screen reader or a keyboard.
 */
export function usePressAtTouch(onPress: () => void) {
  const isTouched = useRef(false);
  const onTouchEnd = () => {
    isTouched.current = false;
  };
  return {
    onTouchStart({ currentTarget, nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
      isTouched.current = true;
      if (!isMeantForAnother(currentTarget, { x, y })) {
        onPress();
      }
    },
    onTouchEnd,
    onTouchCancel: onTouchEnd,
    onPress() {
      if (!isTouched.current) {
        onPress();
      }
    },
  };
}
