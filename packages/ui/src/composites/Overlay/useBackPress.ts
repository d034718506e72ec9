import { device } from "common";
import { useEffect } from "react";

/** While active, the back button does this and nothing else. */
export function useBackPress(isActive: boolean, onBackPress: () => void): void {
  useEffect(() => {
    if (isActive) {
      return device.onHardwareBack(() => {
        onBackPress();
        return true;
      });
    }
  }, [isActive, onBackPress]);
}
