import { variance } from "common/views";
import { View } from "react-native";
import { Separator } from "ui";

export const rowPadding = { paddingVertical: 12, paddingHorizontal: 15 } as const;

export const RowLines = variance(View)(() => ({ root: { flex: 1, marginLeft: 12 } }));

/** Has one item at its start and one in a `RowEnd`, which goes below the other where both find no room. */
export const RowLine = variance(View)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 10,
    // Kept while a figure is missing, so that nothing moves when it comes.
    minHeight: 20,
  },
  first: { minHeight: 25 },
}));

export const RowEnd = variance(View)(() => ({ root: { marginLeft: "auto" } }));

export const RowSeparator = variance(Separator)(() => ({ root: { marginRight: 15 } }));
