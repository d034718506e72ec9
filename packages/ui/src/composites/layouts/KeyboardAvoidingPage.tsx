import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AboveKeyboard } from "./AboveKeyboard";

export interface KeyboardProps {
  /** Keeps the page above the open keyboard. */
  keyboardAvoiding?: boolean;
  // These props are accepted, but have no effect, because `AboveKeyboard` doesn't need them.
  keyboardVerticalOffset?: number;
  behavior?: "height" | "position" | "padding";
  enabledWebBottomOffset?: boolean;
}

export function KeyboardAvoidingPage({
  keyboardAvoiding = false,
  children,
}: Pick<KeyboardProps, "keyboardAvoiding"> & { children: ReactNode }) {
  return (
    <View style={styles.page}>{keyboardAvoiding ? <AboveKeyboard>{children}</AboveKeyboard> : children}</View>
  );
}

const styles = StyleSheet.create({
  // Don't use `flex: 1`. A sheet is as tall as its content, so on phones, a page inside a sheet would have no height.
  page: { flexGrow: 1, flexShrink: 1 },
});
