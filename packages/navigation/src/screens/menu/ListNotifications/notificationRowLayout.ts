import { variance } from "common/views";
import { View } from "react-native";

/** The layout of a notification and of its placeholder. */
export const Row = variance(View)(() => ({ root: { gap: 10, padding: 15 } }));

export const RowTop = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 15 },
}));
