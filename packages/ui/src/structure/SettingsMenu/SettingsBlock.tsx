import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { Text, View, type ViewStyle } from "react-native";
import { Heading } from "../../controls";

/**
 * Groups the parts of a page that belong together. In the phone layout, the group is in a box. In the wide layout, it
 * isn't, because the page is already on a card.
 */
export const SettingsBlock = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    gap: 8,
    ...mediaQuery<ViewStyle>({
      0: { padding: 16, borderRadius: 16, backgroundColor: palette.uiAdditional2 },
      [LG_BREAKPOINT]: { padding: 0, backgroundColor: "transparent" },
    }),
  },
}));

export const BlockTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 22, color: palette.textPrimary },
}));

export const BlockText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.textAdditional1 },
}));
