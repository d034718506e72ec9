import { NavigationContext } from "@react-navigation/native";
import { device } from "common";
import { useContext, useEffect, useRef } from "react";
import { IsCovered } from "../../theme";
import { useIsUnderDialog } from "./Layers";

/**
 * While active, the back button does this and nothing else. What became active last goes first, unless something
 * else covers it, as an advert that comes due under a warning.
 */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  const latest = useRef({ onBackPress, isUnderOther: false });
  const isUnderSignIn = useContext(IsCovered);
  const isUnderDialog = useIsUnderDialog();
  latest.current = { onBackPress, isUnderOther: isUnderSignIn || isUnderDialog };
  // There is none around what lies over all screens.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isActive) {
      return device.onHardwareBack(() => {
        const { onBackPress: act, isUnderOther } = latest.current;
        const isCovered = isUnderOther || navigation?.isFocused() === false;
        if (!isCovered) {
          act();
        }
        return !isCovered;
      });
    }
  }, [isActive, navigation]);
}
