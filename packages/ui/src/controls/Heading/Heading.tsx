import { Text, type TextProps } from "react-native";
import { useInitialFocus } from "./initialFocus";

/** The heading of a screen, of a dialog or of a part of them. */
export function Heading(props: TextProps) {
  return <Text ref={useInitialFocus()} accessibilityRole="header" {...props} />;
}
