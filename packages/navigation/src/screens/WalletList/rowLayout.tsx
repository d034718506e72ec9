import { variance } from "common/views";
import { View } from "react-native";

export const rowPadding = { paddingVertical: 12, paddingHorizontal: 15 } as const;

export const RowLines = variance(View)(() => ({ root: { flex: 1, marginLeft: 12 } }));

/** One item at each end. An amount that finds no room beside the other one goes below it. */
export const RowLine = variance(View)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 10,
    // Kept while a figure is missing, so that nothing moves when it comes.
    minHeight: 20,
  },
  first: { minHeight: 25 },
}));
