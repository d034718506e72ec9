import { variance } from "common/views";
import { LiveText } from "../LiveRegion";

/**
 * An error or a warning below the fields of a form. Render it even if there is no text, or screen readers won't
 * announce the first one.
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
