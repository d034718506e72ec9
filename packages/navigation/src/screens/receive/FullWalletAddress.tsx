import { variance } from "common/views";
import { Text, type TextStyle } from "react-native";

/** Shows an address in full, so that users can check every character. */
export const FullWalletAddress = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    alignSelf: "stretch",
    fontSize: 14,
    textAlign: "center",
    color: palette.textSecondary,
    // Let browsers break the address anywhere. Otherwise, they wouldn't make the lines equally long.
    wordBreak: "break-all",
  } as TextStyle,
}));
