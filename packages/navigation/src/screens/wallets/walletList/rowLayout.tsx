import { variance } from "common/views";
import { View } from "react-native";
import { Separator } from "ui";

export const rowPadding = { paddingVertical: 12, paddingHorizontal: 15 } as const;

export const RowLines = variance(View)(() => ({ root: { flex: 1, marginLeft: 12 } }));

/** Contains an item at the start and a `RowEnd`, which wraps onto the next line if there isn't enough room for both. */
export const RowLine = variance(View)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 10,
    // Keep this height while a number is missing, so that nothing moves when it appears.
    minHeight: 20,
  },
  first: { minHeight: 25 },
}));

export const RowEnd = variance(View)(() => ({ root: { marginLeft: "auto" } }));

export const RowSeparator = variance(Separator)(() => ({ root: { marginRight: 15 } }));
