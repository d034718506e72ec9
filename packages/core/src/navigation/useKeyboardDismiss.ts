import { useCallback, useRef } from "react";
import { type EmitterSubscription, Keyboard } from "react-native";

/**
 * Runs the callback once the keyboard is out of the way: the next screen would jump otherwise. Of several calls while the
 * keyboard closes, only the latest counts.
 */
export function useKeyboardDismiss<A extends unknown[]>(
  callback: (...args: A) => void,
): (...args: A) => void {
  const subscription = useRef<EmitterSubscription>(undefined);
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
