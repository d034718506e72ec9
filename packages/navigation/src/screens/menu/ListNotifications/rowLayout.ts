import { variance } from "common/views";
import { View } from "react-native";

/** Holds a notification, or keeps its place. */
export const Row = variance(View)(() => ({ root: { gap: 10, padding: 15 } }));

export const RowTop = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 15 },
}));
