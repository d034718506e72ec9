import { variance } from "common/views";
import { View } from "react-native";

export const Separator = variance(View)(({ palette }) => ({
  root: { height: 1, marginLeft: 15, marginRight: 25, backgroundColor: palette.uiSecondary },
}));

/** From edge to edge of what it divides. */
export const FullSeparator = variance(Separator)(() => ({ root: { marginLeft: 0, marginRight: 0 } }));
