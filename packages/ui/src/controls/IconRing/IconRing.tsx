import { variance } from "common/views";
import { View } from "react-native";

/** The ring around the icon of a row. */
export const IconRing = variance(View)(({ palette }) => ({
  root: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 20,
  },
}));
