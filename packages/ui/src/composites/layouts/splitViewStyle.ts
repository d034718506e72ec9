import type { ViewStyle } from "react-native";

type StyleKey = keyof ViewStyle;

/** How a view lays out what it holds. */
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

/** Where a view stands and how much room it takes. */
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
  /** Colours and the like, for both views. */
  other?: ViewStyle;
}

/** Divides the style of one view between two that stand in its place, one inside the other. */
export function splitViewStyle(style: ViewStyle): SplitStyle {
  const split: Partial<Record<keyof SplitStyle, Record<string, unknown>>> = {};
  for (const [key, value] of Object.entries(style)) {
    const group = INNER.has(key) ? "inner" : OUTER.has(key) ? "outer" : "other";
    split[group] ??= {};
    split[group][key] = value;
  }
  return split;
}
