import type { ScreenFocusProps } from "./ScreenFocusProps";

/** A phone's screen reader finds its way into a new screen by itself. */
export function ScreenFocus({ children }: ScreenFocusProps) {
  return children;
}
