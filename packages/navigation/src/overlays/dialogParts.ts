import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import type { ViewStyle } from "react-native";
import { Button, ButtonVariant, Heading } from "ui";

/** The title of a dialog on top of the app. */
export const DialogTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 26, textAlign: "center", color: palette.textMain },
}));

/** The part of a dialog above its buttons. It scrolls if there isn't enough space. */
export const DialogTexts = variance(ScrollView)(() => ({ root: { flexGrow: 0, flexShrink: 1 } }));

/** The button that closes a dialog. */
export const DialogButton = variance(Button)(
  ({ mediaQuery }) => ({
    root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 480 } }),
  }),
  () => ({ variant: ButtonVariant.Primary }),
);
