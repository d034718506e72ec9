import { variance } from "common/views";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DialogLayer } from "../Overlay";

/** Dims the app around what lies in its middle, clear of the phone's bars. A press beside that does nothing. */
export function ModalBackdrop({ style, ...others }: ComponentProps<typeof Ground>) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const room = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return <Ground {...others} style={[room, style]} />;
}

const Ground = variance(DialogLayer)(({ palette, chroma }) => ({
  root: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: chroma(palette.blackout).alpha(0.7).hex(),
  },
}));
