import { variance } from "common/views";
import { LiveText } from "../LiveRegion";

/**
 * An error or a warning. Render it even while there is no text. Otherwise, screen readers won't announce the first
 * text.
 */
export const FormError = variance(LiveText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.error,
  },
}));
