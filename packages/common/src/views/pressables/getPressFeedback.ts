import type { PressableProps } from "./PressableProps";

/** Visible on light and dark backgrounds. */
const DEFAULT_COLOR = "#80808033";

/** Returns how a view looks while it's pressed. */
export function getPressFeedback({
  activeOpacity,
  pressedColor,
  rippleColor,
  underlayColor,
}: Pick<PressableProps, "activeOpacity" | "pressedColor" | "rippleColor" | "underlayColor">) {
  const color =
    pressedColor ?? rippleColor ?? underlayColor ?? (activeOpacity === undefined ? DEFAULT_COLOR : undefined);
  return {
    opacity: activeOpacity || undefined,
    color: color === "transparent" ? undefined : color,
  };
}
