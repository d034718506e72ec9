import { TouchableWithoutFeedback, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useModal } from "ui";

interface Props {
  /** For screen readers. */
  label: string;
  /** Names what shows now, where the popup leads from one thing to another. */
  step?: string;
  onClose: () => void;
  children: ReactNode;
}

/** Covers the page below the header. A press beside the popup closes it, as does the back button. */
export const Overlay = observer(function Overlay({ label, step, onClose, children }: Props) {
  const dialog = useRef<View>(null);
  useModal(dialog, true, onClose);
  // The focus went with the button that led on.
  useEffect(() => dialog.current?.focus(), [step]);
  return (
    <Layer
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      onAccessibilityEscape={onClose}
    >
      <TouchableWithoutFeedback style={StyleSheet.absoluteFill} accessibilityRole="none" onPress={onClose} />
      {children}
    </Layer>
  );
});

const Layer = variance(View)(() => ({
  root: {
    ...StyleSheet.absoluteFill,
    outlineStyle: "solid",
    outlineWidth: 0,
    backgroundColor: "#1E1F2133",
  },
}));
