import type { ViewStyle } from "react-native";

/**
 * Not "hidden", because browsers would then scroll the app to a field that gets the focus while its screen is still
 * sliding in.
 */
export const HIDDEN_OVERFLOW = "clip" as ViewStyle["overflow"];
