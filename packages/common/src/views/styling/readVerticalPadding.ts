import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/**
 * Returns the top and bottom padding the way phones resolve it: the most specific property wins. In a browser, the last
 * one wins.
 */
export function readVerticalPadding(style: StyleProp<ViewStyle>) {
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  return { paddingTop, paddingBottom };
}
