import { isAccidentalDoublePress } from "common/views";
import { type PointerEvent, useRef } from "react";

/** In a browser the click comes after all events of the pointer. */
export function usePressOnTouchStart(onPress: () => void) {
  const isTouched = useRef(false);
  return {
    onPointerDown({ button, currentTarget, clientX: x, clientY: y }: PointerEvent) {
      if (button === 0) {
        isTouched.current = true;
        if (!isAccidentalDoublePress(currentTarget, { x, y })) {
          onPress();
        }
      }
    },
    onPress() {
      // The touch may have ended another screen, whose key stood in the same place: a click without a touch of its own
      // counts only from the keyboard and from screen readers.
      const isClick = event instanceof UIEvent && event.detail > 0;
      if (!isTouched.current && !isClick) {
        onPress();
      }
      isTouched.current = false;
    },
  };
}
