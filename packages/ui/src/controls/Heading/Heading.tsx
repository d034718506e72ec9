import { Text, type TextProps } from "react-native";

/** Heads a screen, a dialog or a part of them. */
export function Heading(props: TextProps) {
  return <Text accessibilityRole="header" {...props} />;
}
