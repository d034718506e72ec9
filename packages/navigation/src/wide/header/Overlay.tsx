import { TouchableWithoutFeedback } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, type View } from "react-native";
import { DialogLayer } from "ui";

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
  // The focus went with the button that led on.
  useEffect(() => dialog.current?.focus(), [step]);
  return (
    <DialogLayer ref={dialog} style={styles.layer} aria-label={label} onClose={onClose}>
      <TouchableWithoutFeedback style={StyleSheet.absoluteFill} accessibilityRole="none" onPress={onClose} />
      {children}
    </DialogLayer>
  );
});

const styles = StyleSheet.create({ layer: { backgroundColor: "#1E1F2133" } });
