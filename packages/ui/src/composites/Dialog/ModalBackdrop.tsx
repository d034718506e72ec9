import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import type { View } from "react-native";
import { ModalContainer } from "../../controls";
import { useModal } from "../Overlay";

interface Props {
  /** The back button does it. A press beside the content does nothing. */
  onClose: () => void;
  children: ReactNode;
}

/** Dims the app around what lies in its middle, and keeps keyboard and screen reader with that. */
export const ModalBackdrop = observer(function ModalBackdrop({ onClose, children }: Props) {
  const dialog = useRef<View>(null);
  useModal(dialog, true, onClose);
  return (
    <Ground ref={dialog} role="dialog" aria-modal tabIndex={-1}>
      {children}
    </Ground>
  );
});

/** Takes the focus, which needs no mark on something of the window's size. */
const Ground = variance(ModalContainer)(({ palette, chroma }) => ({
  root: {
    outlineStyle: "solid",
    outlineWidth: 0,
    backgroundColor: chroma(palette.blackout).alpha(0.7).hex(),
  },
}));
