/*
 * Gives phones a background image through React Native's experimental style property.
 */
import type { ViewStyle } from "react-native";

export function getBackgroundImageStyle(image: string): ViewStyle {
  return { experimental_backgroundImage: image };
}
