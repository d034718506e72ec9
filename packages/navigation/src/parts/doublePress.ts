import { useFocusEffect } from "@react-navigation/native";
import { delayResolve } from "common";
import { useCallback, useState } from "react";
import type { ViewStyle } from "react-native";

const LONGEST_DOUBLE_PRESS = 500;

/** For lists whose chosen row leaves: the second press of a double one must not choose the row that moves up. */
export function waitOutDoublePress(): Promise<void> {
  return delayResolve(LONGEST_DOUBLE_PRESS);
}

/**
 * The style of a button that pays, where the button of the step before had its place: the second press of a double one
 * must not agree to what nobody has read.
 */
export function useDoublePressGuard(): ViewStyle {
  const [isOver, setOver] = useState(false);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setOver(true), LONGEST_DOUBLE_PRESS);
      return () => {
        clearTimeout(timer);
        setOver(false);
      };
    }, []),
  );
  return { pointerEvents: isOver ? "auto" : "none" };
}
