/** The edges where a page stays clear of the device's bars and cut-outs. */
export enum SafeAreaInset {
  NONE = 0,
  BOTTOM = 1,
  TOP = 2,
  ALL = 3,
}

export type Insets = SafeAreaInset | readonly SafeAreaInset[];

/**
 * Padding in addition to the safe area. If a view has an `insets` prop, only the edges in that prop get this padding.
 * Otherwise, both edges get it.
 */
export interface ExtraSpace {
  top?: number;
  bottom?: number;
}

const EDGES: Record<SafeAreaInset, ("top" | "bottom")[]> = {
  [SafeAreaInset.NONE]: [],
  [SafeAreaInset.BOTTOM]: ["bottom"],
  [SafeAreaInset.TOP]: ["top"],
  [SafeAreaInset.ALL]: ["top", "bottom"],
};

export function sumInsets(insets: Insets): SafeAreaInset {
  return typeof insets === "number" ? insets : insets.reduce((sum, inset) => sum | inset, SafeAreaInset.NONE);
}

export function translateEdges(insets: Insets = SafeAreaInset.NONE) {
  return EDGES[sumInsets(insets)];
}
