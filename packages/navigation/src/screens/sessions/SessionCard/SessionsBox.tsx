import { variance } from "common/views";
import { View } from "react-native";

/** The body of a card whose boxes share its height. */
export const ListBody = variance(View)(() => ({ root: { flex: 1, gap: 10, padding: 20 } }));

/** Frames sessions in a card. It is as high as its rows, and scrolls where there are more than fit. */
export const SessionsBox = variance(View)(({ palette }) => ({
  root: {
    flexShrink: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
  },
  preventShrink: { flexShrink: 0 },
}));
