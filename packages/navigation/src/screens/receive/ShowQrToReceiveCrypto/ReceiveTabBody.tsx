import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { View, type ViewStyle } from "react-native";

/** The content below the tabs. */
export const ReceiveTabBody = variance(View)(({ mediaQuery }) => ({
  root: { gap: 20, padding: 15, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 0 } }) },
}));
