import { variance } from "common/views";
import { Text } from "react-native";

/** What is wrong with a form, or dangerous about it, below its fields. */
export const FormError = variance(Text)(
  ({ palette, fontByWeight }) => ({
    root: {
      ...fontByWeight("500"),
      fontSize: 14,
      lineHeight: 20,
      textAlign: "center",
      color: palette.error,
    },
  }),
  () => ({ accessibilityLiveRegion: "polite" }),
);
