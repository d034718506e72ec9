import type { ComponentType } from "react";

/** On the phone each drawing has gradient ids of its own already. */
export function withUniqueGradientIds<P extends object>(Drawing: ComponentType<P>): ComponentType<P> {
  return Drawing;
}
