import type { ViewStyle } from "react-native";

/** On phones, the same style is called `experimental_backgroundImage`. */
export function getBackgroundImageStyle(backgroundImage: string): ViewStyle {
  return { backgroundImage } as ViewStyle;
}
