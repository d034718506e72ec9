import { useFocusEffect } from "@react-navigation/native";
import { DOUBLE_PRESS_INTERVAL, wasJustTouched } from "common/views";
import { useCallback, useState } from "react";
import type { ViewStyle } from "react-native";

/**
 * The style of buttons that come where others had their place: the second press of a double one must not agree to what
 * nobody has read, nor any that follows while the user presses on and on. They wait again whenever `shown` changes, which
 * names what they are about.
 */
export function useDoublePressGuard(shown = ""): ViewStyle {
  const [read, setRead] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout>;
      const wait = () => {
        timer = setTimeout(() => (wasJustTouched() ? wait() : setRead(shown)), DOUBLE_PRESS_INTERVAL);
      };
      wait();
      return () => {
        clearTimeout(timer);
        setRead(undefined);
      };
    }, [shown]),
  );
  return { pointerEvents: read === shown ? "auto" : "none" };
}
