import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { View, type ViewStyle } from "react-native";

/** What stands on a page: on the phone on the ground of the screen, in the wide layout on a card that fills the page. */
export const PageCard = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: {
    flexGrow: 1,
    gap: 20,
    padding: 15,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { ...bar(10), padding: 30, backgroundColor: palette.background },
    }),
  },
}));
