import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/**
 * Returns the top and bottom padding. The most specific property wins, as it does on phones. In a browser, the last
 * property would win.
 */
export function readVerticalPadding(style: StyleProp<ViewStyle>) {
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  return { paddingTop, paddingBottom };
}
