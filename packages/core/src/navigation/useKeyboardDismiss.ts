import { useCallback, useEffect, useRef } from "react";
import { type EmitterSubscription, Keyboard } from "react-native";

/**
 * Returns a function that closes the keyboard before it runs the callback, so that the next screen doesn't jump. If the
 * function is called several times while the keyboard closes, the callback only runs for the latest call. It doesn't
 * run at all if the component is unmounted in the meantime.
 */
export function useKeyboardDismiss<A extends unknown[]>(
  callback: (...args: A) => void,
): (...args: A) => void {
  const subscription = useRef<EmitterSubscription>(undefined);
  useEffect(() => () => subscription.current?.remove(), []);
  return useCallback(
    (...args) => {
      subscription.current?.remove();
      if (!Keyboard.isVisible()) {
        callback(...args);
        return;
      }
      subscription.current = Keyboard.addListener("keyboardDidHide", () => {
        subscription.current?.remove();
        callback(...args);
      });
      Keyboard.dismiss();
    },
    [callback],
  );
}
