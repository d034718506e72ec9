import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import type { ViewStyle } from "react-native";
import { SafeAreaInset, SafeAreaScrollView } from "../../composites/layouts";
import { EXTRA_BOTTOM_OFFSET } from "../../theme";

/**
 * The scrolling content of a settings page. It is below the navigation bar in the phone layout, and below the header of
 * a card in the wide layout.
 */
export const SettingsPage = variance(SafeAreaScrollView)(
  ({ palette, mediaQuery }) => ({
    root: {
      flex: 1,
      ...mediaQuery<ViewStyle>({
        0: { backgroundColor: palette.uiPrimary },
        [LG_BREAKPOINT]: { backgroundColor: "transparent" },
      }),
    },
    content: {
      gap: 20,
      // In a card, override the extra space at the bottom, so that the padding is the same on all sides.
      ...mediaQuery<ViewStyle>({ 0: { padding: 16 }, [LG_BREAKPOINT]: { padding: 20, paddingBottom: 20 } }),
    },
  }),
  (_theme, { content }) => ({
    insets: SafeAreaInset.BOTTOM,
    extra: { bottom: EXTRA_BOTTOM_OFFSET },
    contentContainerStyle: content,
  }),
);
