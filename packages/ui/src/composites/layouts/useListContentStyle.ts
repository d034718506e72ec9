import { readVerticalPadding } from "common/views";
import type { StyleProp, ViewStyle } from "react-native";
import type { ExtraSpace, Insets } from "./SafeAreaInset";
import { useExtraStyle } from "./useExtraStyle";

/** Returns the style of the container around the rows of a list. */
export function useListContentStyle(
  insets: Insets | undefined,
  extra: ExtraSpace | undefined,
  own: StyleProp<ViewStyle>,
): StyleProp<ViewStyle> {
  const style = [useExtraStyle(insets, extra), { flexGrow: 1 }, own];
  return [style, readVerticalPadding(style)];
}
