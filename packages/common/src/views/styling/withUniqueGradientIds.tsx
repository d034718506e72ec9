import type { ComponentType } from "react";

/** Returns the drawing unchanged. On phones, drawings can't see each other's ids, so these don't have to be unique. */
export function withUniqueGradientIds<P extends object>(Drawing: ComponentType<P>): ComponentType<P> {
  return Drawing;
}
