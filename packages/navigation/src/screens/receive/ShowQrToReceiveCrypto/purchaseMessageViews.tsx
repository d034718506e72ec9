/*
 * Provides styled building blocks for a message about a purchase: a centred body with a title and
 * a text. The body builds on `SheetOrDialogBody`, so nothing here looks at the screen size.
 */
import { variance } from "common/views";
import { Text } from "react-native";
import { Heading, SheetOrDialogBody } from "ui";

/** The content of a message about a purchase. */
export const Message = variance(SheetOrDialogBody)(() => ({
  root: { alignItems: "center", gap: 20, padding: 30 },
}));

export const MessageTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 20, textAlign: "center", color: palette.textMain },
}));

export const MessageText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));
