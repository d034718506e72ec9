import { useCallback, useEffect, useRef } from "react";
import { type EmitterSubscription, Keyboard } from "react-native";

/**
 * Closes the keyboard before it runs the callback, because the next screen would jump otherwise. If there are several
 * calls while the keyboard closes, it only runs the callback for the latest one. It doesn't run the callback at all if the
 * component is unmounted in the meantime.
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
