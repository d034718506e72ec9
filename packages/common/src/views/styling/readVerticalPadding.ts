import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/**
 * Returns the top and bottom padding. The most specific property wins, as it does on phones. Browsers sometimes use the
 * last property instead.
 */
export function readVerticalPadding(style: StyleProp<ViewStyle>) {
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  return { paddingTop, paddingBottom };
}
