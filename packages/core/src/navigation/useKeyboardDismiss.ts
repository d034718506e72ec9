import { useCallback } from "react";
import { Keyboard } from "react-native";

/** Runs the callback once the keyboard is out of the way: the next screen would jump otherwise. */
export function useKeyboardDismiss<A extends unknown[]>(
  callback: (...args: A) => void,
): (...args: A) => void {
  return useCallback(
    (...args) => {
      if (!Keyboard.isVisible()) {
        callback(...args);
        return;
      }
      const subscription = Keyboard.addListener("keyboardDidHide", () => {
        subscription.remove();
        callback(...args);
      });
      Keyboard.dismiss();
    },
    [callback],
  );
}
