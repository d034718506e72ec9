import { variance } from "common/views";
import { View } from "react-native";

/** Dims its parent behind a spinner. */
export const ModalContainer = variance(View)(({ palette, chroma }) => ({
  root: {
    position: "absolute",
    top: 0,
    left: 0,
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: chroma(palette.blackout).alpha(0.3).hex(),
  },
}));
