import { TouchableWithoutFeedback } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, type View } from "react-native";
import { DialogLayer } from "ui";

interface Props {
  /** Announced by screen readers. */
  label: string;
  /**
   * An ID for the popup's current content. Set this if the content can change, such as from the menu to the list of
   * languages.
   */
  step?: string;
  onClose: () => void;
  children: ReactNode;
}

/** Covers the page below the header. The user can close it with the back button, or by pressing outside the popup. */
export const Overlay = observer(function Overlay({ label, step, onClose, children }: Props) {
  const dialog = useRef<View>(null);
  // Focus the popup when its content changes, because the button that had the focus is gone.
  useEffect(() => dialog.current?.focus(), [step]);
  return (
    <DialogLayer ref={dialog} style={styles.layer} aria-label={label} onClose={onClose}>
      <TouchableWithoutFeedback style={StyleSheet.absoluteFill} accessibilityRole="none" onPress={onClose} />
      {children}
    </DialogLayer>
  );
});

const styles = StyleSheet.create({ layer: { backgroundColor: "#1E1F2133" } });
