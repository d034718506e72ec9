import { variance } from "common/views";
import { Text } from "react-native";

/** What is wrong with a form. */
export const ErrorText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    minHeight: 20,
    marginTop: "auto",
    fontSize: 13,
    textAlign: "center",
    color: palette.error,
  },
  offsetRight: { marginRight: 5 },
}));
