import type { ComponentType } from "react";

/** On phones, each drawing already has its own gradient ids. */
export function withUniqueGradientIds<P extends object>(Drawing: ComponentType<P>): ComponentType<P> {
  return Drawing;
}
