import { useMemo } from "react";
import type { ViewStyle } from "react-native";
import { type ExtraSpace, type Insets, SafeAreaInset, sumInsets } from "./SafeAreaInset";

/** Returns the extra space as padding. Without `insets`, it applies to both the top and the bottom. */
export function useExtraStyle(
  insets: Insets = SafeAreaInset.ALL,
  { top = 0, bottom = 0 }: ExtraSpace = {},
): ViewStyle {
  const edges = sumInsets(insets);
  return useMemo(
    () => ({
      ...(edges & SafeAreaInset.BOTTOM && { paddingBottom: bottom }),
      ...(edges & SafeAreaInset.TOP && { paddingTop: top }),
    }),
    [edges, top, bottom],
  );
}
