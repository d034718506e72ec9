import { variance } from "common/views";
import { Text } from "react-native";

/** Says what stands in the way of the exchange. */
export const ErrorMessage = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.error,
  },
}));
