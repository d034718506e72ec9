import { isAccidentalDoublePress } from "common/views";
import { type PointerEvent, useRef } from "react";

/**
 * Like the version for phones, this calls `onPress` as soon as the user touches the key. `isTouched` stays true after
 * the touch has ended, because browsers only report the click then.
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
      // Ignore a click if the user didn't touch this key. They may have touched a key in the same place on another
      // screen that has just closed. Clicks by keyboards and screen readers are accepted without a touch.
      const isClick = event instanceof UIEvent && event.detail > 0;
      if (!isTouched.current && !isClick) {
        onPress();
      }
      isTouched.current = false;
    },
  };
}
