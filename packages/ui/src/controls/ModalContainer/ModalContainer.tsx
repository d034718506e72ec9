import { variance } from "common/views";
import { View } from "react-native";

/** Covers its parent with a dark, translucent layer. The children, such as a spinner, are centred on it. */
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
