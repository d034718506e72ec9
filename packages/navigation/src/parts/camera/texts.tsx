import { variance } from "common/views";
import { Text } from "react-native";

// Texts on the screens that use the camera.
export const CameraTitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginBottom: 15,
    fontSize: 20,
    lineHeight: 24,
    textAlign: "center",
    color: palette.whitey,
  },
}));

export const CameraText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 16,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional3,
  },
}));
