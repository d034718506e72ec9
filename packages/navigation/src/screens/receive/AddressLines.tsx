import { variance } from "common/views";
import { Text, type TextStyle } from "react-native";

/** A whole address in lines of about the same length, so that its end can be compared. */
export const AddressLines = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    // Long ones break only within a given width.
    alignSelf: "stretch",
    fontSize: 14,
    textAlign: "center",
    color: palette.textSecondary,
    // Browsers make its lines even only if they may break it anywhere.
    wordBreak: "break-all",
  } as TextStyle,
}));
