import type { ComponentType } from "react";

/** Returns the drawing unchanged, because on phones, each drawing already has its own gradient ids. */
export function withUniqueGradientIds<P extends object>(Drawing: ComponentType<P>): ComponentType<P> {
  return Drawing;
}
