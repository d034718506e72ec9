import { useMemo } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "ui";

/** Returns the padding that keeps a screen clear of the system's navigation buttons. */
export function useNavigationSafeAreaCardStyles() {
  const { bottom } = useSafeAreaInsets();
  const isWide = useIsDimensions("lg");
  return useMemo(() => ({ paddingBottom: isWide ? bottom : bottom + EXTRA_BOTTOM_OFFSET }), [bottom, isWide]);
}
