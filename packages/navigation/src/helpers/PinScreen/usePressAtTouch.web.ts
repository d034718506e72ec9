import { type PointerEvent, useRef } from "react";

/** In a browser the click comes after all events of the pointer. */
export function usePressAtTouch(onPress: () => void) {
  const isTouched = useRef(false);
  return {
    onPointerDown({ button }: PointerEvent) {
      if (button === 0) {
        isTouched.current = true;
        onPress();
      }
    },
    onPress() {
      if (!isTouched.current) {
        onPress();
      }
      isTouched.current = false;
    },
  };
}
