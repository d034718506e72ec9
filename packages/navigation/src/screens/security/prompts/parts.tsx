import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { Text, View, type ViewStyle } from "react-native";
import { Heading } from "ui";

/** Contains the picture, title and text, one below the other. */
export const PromptWords = variance(View)(() => ({ root: { gap: 15, alignItems: "center" } }));

export const PromptTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 22,
    lineHeight: 28,
    textAlign: "center",
    color: palette.textPrimary,
  },
}));

export const PromptText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));

/** Contains the buttons, one below the other in a sheet, and next to each other in a dialog. */
export const PromptButtons = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    marginTop: 30,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", gap: 20 } }),
  },
}));
