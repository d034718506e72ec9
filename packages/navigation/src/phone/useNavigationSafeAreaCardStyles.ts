import { useMemo } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "ui";

/** Keeps a screen clear of the device's lower edge. */
export function useNavigationSafeAreaCardStyles() {
  const { bottom } = useSafeAreaInsets();
  const isWide = useIsDimensions("lg");
  return useMemo(() => ({ paddingBottom: isWide ? bottom : bottom + EXTRA_BOTTOM_OFFSET }), [bottom, isWide]);
}
