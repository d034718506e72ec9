/*
 * Replaces the keyboard module in browsers under the same names, so that callers need no check of
 * the platform.
 */
import { type ComponentProps, createElement, Fragment } from "react";
import { View } from "react-native";
import type { KeyboardStickyViewProps } from "react-native-keyboard-controller";

// Browsers keep their pages above the keyboard by themselves.

export { ScrollView as KeyboardAwareScrollView } from "common/views";
export const KeyboardProvider = Fragment;
export const KeyboardSpacer = (_: { below: number }) => null;
/**
 * Calls `act` synchronously, as the native function does when the keyboard is closed.
 */
export const runAfterKeyboardDismiss = (act: () => void) => act();

/**
 * Uses the offset for a closed keyboard throughout. The transform comes last, so it replaces one
 * in `style`.
 */
export function KeyboardStickyView({
  offset,
  style,
  ...others
}: Pick<KeyboardStickyViewProps, "offset"> & ComponentProps<typeof View>) {
  return createElement(View, {
    ...others,
    style: [style, { transform: [{ translateY: offset?.closed ?? 0 }] }],
  });
}
