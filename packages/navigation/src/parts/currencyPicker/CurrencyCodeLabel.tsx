import { variance } from "common/views";
import { Text } from "react-native";

/** The currency at the right end of an amount field, for fields whose currency can't be changed. */
export const CurrencyCodeLabel = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    alignSelf: "center",
    paddingHorizontal: 15,
    fontSize: 14,
    color: palette.textPrimary,
  },
}));
