import { variance } from "common/views";
import { Text, type TextStyle } from "react-native";

/** A full address, in lines of about the same length, so that users can compare all of it. */
export const FullWalletAddress = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    // Limit the width, because otherwise long addresses wouldn't wrap.
    alignSelf: "stretch",
    fontSize: 14,
    textAlign: "center",
    color: palette.textSecondary,
    // Let browsers break the address anywhere. Otherwise, they wouldn't make the lines equally long.
    wordBreak: "break-all",
  } as TextStyle,
}));
