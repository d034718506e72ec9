import { useFocusEffect } from "@react-navigation/native";
import { DOUBLE_PRESS_INTERVAL, getRemainingPause } from "common/views";
import { useCallback, useState } from "react";
import type { ViewStyle } from "react-native";

/**
 * Returns a style that makes buttons ignore presses until the user has stopped tapping for a moment. Use it for buttons
 * that may appear where the user has just pressed something else. Otherwise, the second half of a double tap would
 * confirm something that the user hasn't read.
 *
 * `shown` identifies what the user should read before they press, such as an amount. Whenever it changes, the buttons
 * wait again.
 */
export function useAccidentalPressGuard(shown = ""): ViewStyle {
  const [read, setRead] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout>;
      const wait = (ms: number) => {
        timer = setTimeout(() => {
          const left = getRemainingPause();
          if (left > 0) {
            wait(left);
          } else {
            setRead(shown);
          }
        }, ms);
      };
      wait(DOUBLE_PRESS_INTERVAL);
      return () => {
        clearTimeout(timer);
        setRead(undefined);
      };
    }, [shown]),
  );
  return { pointerEvents: read === shown ? "auto" : "none" };
}
