/*
 * Draws thin lines between rows. The full-width line wraps the inset one and resets its side
 * margins.
 */
import { variance } from "common/views";
import { View } from "react-native";

export const Separator = variance(View)(({ palette }) => ({
  root: { height: 1, marginLeft: 15, marginRight: 25, backgroundColor: palette.uiSecondary },
}));

/** A separator without margins. */
export const FullSeparator = variance(Separator)(() => ({ root: { marginLeft: 0, marginRight: 0 } }));
