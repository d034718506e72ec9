import type { ViewStyle } from "react-native";

/** With "hidden", browsers would scroll to a focused field while its screen is still sliding in. */
export const HIDDEN_OVERFLOW = "clip" as ViewStyle["overflow"];
