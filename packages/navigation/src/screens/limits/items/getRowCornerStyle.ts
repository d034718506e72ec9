import type { ViewStyle } from "react-native";

const RADIUS = 16;

/** The position of a row in its group. */
export interface RowPlace {
  isFirst?: boolean;
  isLast?: boolean;
}

/** Rounds the corners of the first and last row, so that a group looks like one box. */
export function getRowCornerStyle({ isFirst = false, isLast = false }: RowPlace): ViewStyle {
  const top = isFirst ? RADIUS : undefined;
  const bottom = isLast ? RADIUS : undefined;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}
