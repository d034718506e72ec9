import { NavigationContext } from "@react-navigation/native";
import { device } from "common";
import { useContext, useEffect, useRef } from "react";

/**
 * While active, the back button does this and nothing else. What became active last goes first, unless another screen
 * covers it.
 */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  const latestOnBackPress = useRef(onBackPress);
  latestOnBackPress.current = onBackPress;
  // There is none around what lies over all screens.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isActive) {
      return device.onHardwareBack(() => {
        const isCovered = navigation?.isFocused() === false;
        if (!isCovered) {
          latestOnBackPress.current();
        }
        return !isCovered;
      });
    }
  }, [isActive, navigation]);
}
