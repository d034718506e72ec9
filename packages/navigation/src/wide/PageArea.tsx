import { variance } from "common/views";
import { View } from "react-native";

/** What stands below the header. A popup over it leaves it out of focus. */
export const PageArea = variance(View)(() => ({
  root: { flex: 1 },
  isCovered: { filter: "blur(3px)" },
}));
