import { device } from "common";
import { useEffect, useRef } from "react";

/** While active, the back button does this and nothing else. What became active last goes first. */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  const latestOnBackPress = useRef(onBackPress);
  latestOnBackPress.current = onBackPress;
  useEffect(() => {
    if (isActive) {
      return device.onHardwareBack(() => {
        latestOnBackPress.current();
        return true;
      });
    }
  }, [isActive]);
}
