import { NavigationContext } from "@react-navigation/native";
import { device } from "common";
import { useContext, useEffect, useRef } from "react";
import { IsCoveredContext } from "../../theme";
import { useIsUnderDialog } from "./Layers";

/**
 * While `isActive` is true, the back button calls `onBackPress` instead of its default action. If several views are
 * active, the one that became active last handles the press. Covered views are skipped, such as an advert under a
 * warning.
 */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  const latest = useRef({ onBackPress, isUnderOther: false });
  const isUnderSignIn = useContext(IsCoveredContext);
  const isUnderDialog = useIsUnderDialog();
  latest.current = { onBackPress, isUnderOther: isUnderSignIn || isUnderDialog };
  // Views on top of all screens are outside the navigator, so this is `undefined` for them.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isActive) {
      return device.listenToBackButton(() => {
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
