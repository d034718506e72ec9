import { isAccidentalDoublePress } from "common/views";
import { type PointerEvent, useRef } from "react";

/**
 * Works like the version for phones, but a browser reports the click after all pointer events. So `isTouched` has to
 * stay set until the click.
 */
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
      // The touch may have closed another screen, which had a key in the same place. So a click without a touch on this
      // key only counts if it comes from a keyboard or a screen reader.
      const isClick = event instanceof UIEvent && event.detail > 0;
      if (!isTouched.current && !isClick) {
        onPress();
      }
      isTouched.current = false;
    },
  };
}
