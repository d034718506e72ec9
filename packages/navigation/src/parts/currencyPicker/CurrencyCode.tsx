import { variance } from "common/views";
import { Text } from "react-native";

/** At the right end of a field for an amount: the currency, where it can't be changed. */
export const CurrencyCode = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    alignSelf: "center",
    paddingHorizontal: 15,
    fontSize: 14,
    color: palette.textPrimary,
  },
}));
