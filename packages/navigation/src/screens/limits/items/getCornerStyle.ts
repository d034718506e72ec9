import type { ViewStyle } from "react-native";

const RADIUS = 16;

/** Where a row stands in its group. */
export interface RowPlace {
  isFirst?: boolean;
  isLast?: boolean;
}

/** The rows of a group form one box. */
export function getCornerStyle({ isFirst = false, isLast = false }: RowPlace): ViewStyle {
  const top = isFirst ? RADIUS : undefined;
  const bottom = isLast ? RADIUS : undefined;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}
