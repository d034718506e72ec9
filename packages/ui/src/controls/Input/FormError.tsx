import { variance } from "common/views";
import { LiveRegionText } from "../LiveRegion";

/**
 * An error or a warning. Render it even while there is no text. Otherwise, screen readers won't announce the first
 * text.
 */
export const FormError = variance(LiveRegionText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.error,
  },
}));
