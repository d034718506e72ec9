import { variance } from "common/views";
import { View } from "react-native";

/** The end of a page, where its button stands: at the bottom also when there is little above. */
export const PageFooter = variance(View)(() => ({
  root: { flexGrow: 1, justifyContent: "flex-end", gap: 15 },
}));
