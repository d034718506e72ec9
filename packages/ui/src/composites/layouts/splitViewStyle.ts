import type { ViewStyle } from "react-native";

type StyleKey = keyof ViewStyle;

/** Properties that lay out or transform the content of a view, and the widths of its borders. */
const INNER: ReadonlySet<string> = new Set<StyleKey | "rotation" | "scaleX" | "scaleY" | "transformMatrix">([
  "alignContent",
  "alignItems",
  "borderBottomWidth",
  "borderEndWidth",
  "borderLeftWidth",
  "borderRightWidth",
  "borderStartWidth",
  "borderTopWidth",
  "borderWidth",
  "flexDirection",
  "rowGap",
  "gap",
  "columnGap",
  "flexWrap",
  "justifyContent",
  "overflow",
  "padding",
  "paddingBottom",
  "paddingEnd",
  "paddingHorizontal",
  "paddingLeft",
  "paddingRight",
  "paddingStart",
  "paddingTop",
  "paddingVertical",
  "transform",
  "transformMatrix",
  "rotation",
  "scaleX",
  "scaleY",
  "translateX",
  "translateY",
]);

/** Properties that determine the position, the size and the shadow of a view. */
const OUTER: ReadonlySet<string> = new Set<StyleKey>([
  "elevation",
  "alignSelf",
  "aspectRatio",
  "bottom",
  "end",
  "flex",
  "flexBasis",
  "flexGrow",
  "flexShrink",
  "height",
  "left",
  "margin",
  "marginBottom",
  "marginEnd",
  "marginHorizontal",
  "marginLeft",
  "marginRight",
  "marginStart",
  "marginTop",
  "marginVertical",
  "maxHeight",
  "maxWidth",
  "minHeight",
  "minWidth",
  "position",
  "right",
  "start",
  "top",
  "width",
  "zIndex",
  "shadowOffset",
  "shadowOpacity",
  "shadowRadius",
]);

interface SplitStyle {
  inner?: ViewStyle;
  outer?: ViewStyle;
  /** Everything else, such as colours. Applies to both views. */
  other?: ViewStyle;
}

/** Splits the style of a view between two nested views that replace it. */
export function splitViewStyle(style: ViewStyle): SplitStyle {
  const split: Partial<Record<keyof SplitStyle, Record<string, unknown>>> = {};
  for (const [key, value] of Object.entries(style)) {
    const group = INNER.has(key) ? "inner" : OUTER.has(key) ? "outer" : "other";
    split[group] ??= {};
    split[group][key] = value;
  }
  return split;
}
