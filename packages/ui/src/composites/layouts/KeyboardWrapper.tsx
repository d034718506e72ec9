import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from "./keyboard";

export interface KeyboardProps {
  /** Ends the page above the open keyboard. */
  keyboardAvoiding?: boolean;
  /** Height of what stands above the page, such as the navigation bar. It is found out unless given. */
  keyboardVerticalOffset?: number;
  behavior?: KeyboardAvoidingViewProps["behavior"];
  /** Accepted for pages that also run in a browser, which moves its pages by itself. */
  enabledWebBottomOffset?: boolean;
}

/** Takes the keyboard properties out of those of a page. */
export function splitKeyboardProps<P extends KeyboardProps>({
  keyboardAvoiding,
  keyboardVerticalOffset,
  behavior,
  enabledWebBottomOffset: _,
  ...others
}: P) {
  return { keyboard: { keyboardAvoiding, keyboardVerticalOffset, behavior }, others };
}

export function KeyboardWrapper({
  keyboardAvoiding = false,
  keyboardVerticalOffset,
  behavior = "height",
  children,
}: KeyboardProps & { children: ReactNode }) {
  return keyboardAvoiding ? (
    <KeyboardAvoidingView
      behavior={behavior}
      automaticOffset={keyboardVerticalOffset === undefined}
      keyboardVerticalOffset={keyboardVerticalOffset}
      style={styles.filling}
    >
      {children}
    </KeyboardAvoidingView>
  ) : (
    <View style={styles.growing}>{children}</View>
  );
}

const styles = StyleSheet.create({
  // The keyboard's view takes "flex" away to give itself a height.
  filling: { flex: 1 },
  // To a phone "flex: 1" is no height at all where the content gives it, as in sheets.
  growing: { flexGrow: 1, flexShrink: 1 },
});
