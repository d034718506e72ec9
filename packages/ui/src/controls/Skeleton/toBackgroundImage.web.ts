import type { ViewStyle } from "react-native";

/** Browsers have left the experiment behind. */
export function toBackgroundImage(backgroundImage: string): ViewStyle {
  return { backgroundImage } as ViewStyle;
}
