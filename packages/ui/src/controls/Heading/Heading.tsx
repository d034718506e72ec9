import { Text, type TextProps } from "react-native";
import { useInitialFocus } from "./initialFocus";

/** A heading, for example of a screen, a dialog or a section. */
export function Heading(props: TextProps) {
  return <Text ref={useInitialFocus()} accessibilityRole="header" {...props} />;
}
