import type { PressableProps } from "./PressableProps";

/** Shows on light and dark ground alike. */
const DEFAULT_COLOR = "#80808033";

/** What a pressable view shows while it is pressed. */
export function getFeedback({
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
