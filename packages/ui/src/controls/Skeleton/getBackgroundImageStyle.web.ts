import type { ViewStyle } from "react-native";

/** In browsers, this style is no longer experimental and has a different name. */
export function getBackgroundImageStyle(backgroundImage: string): ViewStyle {
  return { backgroundImage } as ViewStyle;
}
