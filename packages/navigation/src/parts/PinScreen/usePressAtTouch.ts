import { useRef } from "react";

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
    onTouchStart() {
      isTouched.current = true;
      onPress();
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
