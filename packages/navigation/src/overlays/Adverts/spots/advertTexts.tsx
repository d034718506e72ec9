/*
 * Text styles for an advert's headline and body, with the same sizes, weights and colors as the
 * private `Title` and `Body` of `AdvertPanel`.
 */
import { variance } from "common/views";
import { Text } from "react-native";

export const AdvertTitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 26,
    lineHeight: 36,
    textAlign: "center",
    color: palette.textMain,
  },
}));

export const AdvertText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginBottom: 40,
    fontSize: 16,
    lineHeight: 26,
    textAlign: "center",
    color: palette.textMain,
  },
}));
