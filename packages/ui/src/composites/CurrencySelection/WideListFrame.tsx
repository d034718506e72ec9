import { variance } from "common/views";
import { View } from "react-native";

/** The frame around a list in the wide layout. */
export const WideListFrame = variance(View)(({ palette }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 8,
    backgroundColor: palette.uiPrimary,
  },
}));
