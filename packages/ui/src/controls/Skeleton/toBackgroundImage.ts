/*
 * Builds the phone style that draws `image` behind a view.
 */
import type { ViewStyle } from "react-native";

export function toBackgroundImage(image: string): ViewStyle {
  return { experimental_backgroundImage: image };
}
