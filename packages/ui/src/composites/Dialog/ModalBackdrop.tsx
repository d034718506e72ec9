import { variance } from "common/views";
import { DialogLayer } from "../Overlay";

/** Dims the app around what lies in its middle. A press beside that does nothing. */
export const ModalBackdrop = variance(DialogLayer)(({ palette, chroma }) => ({
  root: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: chroma(palette.blackout).alpha(0.7).hex(),
  },
}));
