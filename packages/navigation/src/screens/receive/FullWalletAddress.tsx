import { variance } from "common/views";
import { Text, type TextStyle } from "react-native";

/** A full address, in lines of about the same length, so that users can compare all of it. */
export const FullWalletAddress = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    // Long addresses only wrap if the width is limited.
    alignSelf: "stretch",
    fontSize: 14,
    textAlign: "center",
    color: palette.textSecondary,
    // Browsers only make the lines equally long if they may break the address anywhere.
    wordBreak: "break-all",
  } as TextStyle,
}));
