import { Fragment } from "react";

/** Browsers keep their pages above the keyboard by themselves. */
export { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from "react-native";
export const KeyboardProvider = Fragment;
