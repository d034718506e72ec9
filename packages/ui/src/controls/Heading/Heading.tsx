import { Text, type TextProps } from "react-native";
import { useInitialFocus } from "./initialFocus";

/** Heads a screen, a dialog or a part of them. */
export function Heading(props: TextProps) {
  return <Text ref={useInitialFocus()} accessibilityRole="header" {...props} />;
}
