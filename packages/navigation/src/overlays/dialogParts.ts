import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import type { ViewStyle } from "react-native";
import { Button, ButtonVariant, Heading } from "ui";

/** What a dialog over the app says first. */
export const DialogTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 26, textAlign: "center", color: palette.textMain },
}));

/** What it says above its buttons. So much of that as has no room is reached by scrolling. */
export const DialogTexts = variance(ScrollView)(() => ({ root: { flexGrow: 0, flexShrink: 1 } }));

/** Ends the dialog. */
export const DialogButton = variance(Button)(
  ({ mediaQuery }) => ({
    root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 480 } }),
  }),
  () => ({ variant: ButtonVariant.Primary }),
);
