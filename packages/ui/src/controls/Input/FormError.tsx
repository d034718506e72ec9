import { variance } from "common/views";
import { LiveText } from "../LiveRegion";

/** What is wrong with a form, or dangerous about it, below its fields. Stands there also without a text. */
export const FormError = variance(LiveText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.error,
  },
}));
