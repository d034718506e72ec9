import type { ViewStyle } from "react-native";

/** Browsers scroll what is merely hidden, to a field in which the user types while its screen slides in. */
export const CLIPPING = "clip" as ViewStyle["overflow"];
