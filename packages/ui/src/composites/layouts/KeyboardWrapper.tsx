import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AboveKeyboard } from "./AboveKeyboard";

export interface KeyboardProps {
  /** Ends the page above the open keyboard. */
  keyboardAvoiding?: boolean;
  // Accepted, but not needed: the page measures nothing.
  keyboardVerticalOffset?: number;
  behavior?: "height" | "position" | "padding";
  enabledWebBottomOffset?: boolean;
}

export function KeyboardWrapper({
  keyboardAvoiding = false,
  children,
}: Pick<KeyboardProps, "keyboardAvoiding"> & { children: ReactNode }) {
  return (
    <View style={styles.page}>{keyboardAvoiding ? <AboveKeyboard>{children}</AboveKeyboard> : children}</View>
  );
}

const styles = StyleSheet.create({
  // To a phone "flex: 1" is no height at all where the content gives it, as in sheets.
  page: { flexGrow: 1, flexShrink: 1 },
});
