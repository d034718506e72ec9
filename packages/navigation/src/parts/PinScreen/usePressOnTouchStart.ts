import { isAccidentalDoublePress } from "common/views";
import { useContext, useEffect, useRef } from "react";
import type { GestureResponderEvent, View } from "react-native";
import { PinKeyHandlersContext } from "./PinKeyHandlersContext";

/**
 * Calls `onPress` as soon as the finger touches the key. People who type fast touch the next key before they lift their
 * finger off the last one, and the system doesn't report such touches as presses. Presses by screen readers and
 * keyboards work, too, although they don't touch the key.
 */
export function usePressOnTouchStart(onPress: () => void) {
  const keys = useContext(PinKeyHandlersContext);
  const ref = useRef<View>(null);
  const latest = useRef(onPress);
  latest.current = onPress;
  useEffect(() => {
    const key = ref.current;
    if (key) {
      keys.set(key, () => latest.current());
      return () => void keys.delete(key);
    }
  }, [keys]);

  const isTouched = useRef(false);
  const onTouchEnd = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    isTouched.current = touches.length > 0;
  };
  return {
    ref,
    onTouchStart({ currentTarget, nativeEvent: { pageX: x, pageY: y, touches } }: GestureResponderEvent) {
      isTouched.current = true;
      if (touches.length > 1) {
        pressAt(keys, x, y);
      } else if (!isAccidentalDoublePress(currentTarget, { x, y })) {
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

/**
 * Presses the key at this position. This is necessary because Android reports the touches of all further fingers to the
 * key that the first finger is still on.
 */
function pressAt(keys: ReadonlyMap<View, () => void>, x: number, y: number): void {
  for (const [key, press] of keys) {
    key.measure((_x, _y, width, height, left, top) => {
      const isThere = x >= left && x < left + width && y >= top && y < top + height;
      if (isThere && !isAccidentalDoublePress(key, { x, y })) {
        press();
      }
    });
  }
}
