import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** The padding above and below, as phones read a style: the more exact one holds. To a browser the later one does. */
export function readVerticalPadding(style: StyleProp<ViewStyle>) {
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  return { paddingTop, paddingBottom };
}
