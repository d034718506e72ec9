import type { ViewStyle } from "react-native";

const RADIUS = 16;

/** Where a row stands in its group. */
export interface RowPlace {
  isFirst?: boolean;
  isLast?: boolean;
}

/** The rows of a group form one box. */
export function toCorners({ isFirst = false, isLast = false }: RowPlace): ViewStyle {
  const top = isFirst ? RADIUS : 0;
  const bottom = isLast ? RADIUS : 0;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}
