import { variance } from "common/views";
import { View } from "react-native";

/**
 * The last part of a page, which usually contains its buttons. Stays at the bottom even if the page has little content.
 */
export const PageFooter = variance(View)(() => ({
  root: { flexGrow: 1, justifyContent: "flex-end", gap: 15 },
}));
