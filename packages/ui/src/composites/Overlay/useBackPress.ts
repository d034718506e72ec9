import { NavigationContext } from "@react-navigation/native";
import { device } from "common";
import { useContext, useEffect, useRef } from "react";
import { IsCovered } from "../../theme";

/**
 * While active, the back button does this and nothing else. What became active last goes first, unless something
 * else covers it.
 */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  const latest = useRef({ onBackPress, isUnderSignIn: false });
  latest.current = { onBackPress, isUnderSignIn: useContext(IsCovered) };
  // There is none around what lies over all screens.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isActive) {
      return device.onHardwareBack(() => {
        const { onBackPress: act, isUnderSignIn } = latest.current;
        const isCovered = isUnderSignIn || navigation?.isFocused() === false;
        if (!isCovered) {
          act();
        }
        return !isCovered;
      });
    }
  }, [isActive, navigation]);
}
