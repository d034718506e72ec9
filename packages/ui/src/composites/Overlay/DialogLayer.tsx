import { type ComponentProps, type ReactNode, type RefObject, useRef } from "react";
import { StyleSheet, type View } from "react-native";
import Animated from "react-native-reanimated";
import { InitialFocusContext } from "../../controls";
import { AboveKeyboard } from "../layouts/AboveKeyboard";
import { useModalBehavior } from "./useModalBehavior";

interface Props extends Omit<ComponentProps<typeof Animated.View>, "ref" | "children"> {
  ref?: RefObject<View | null>;
  /** Called by the back button, and on iPhones by the screen reader's gesture for closing a dialog. */
  onClose: () => void;
  children: ReactNode;
}

/**
 * A dialog that fills its parent. The back button calls `onClose`, and screen readers and a browser's Tab key stay
 * inside the dialog. Screen readers start with its first heading. The content stays above the open on-screen keyboard.
 */
export function DialogLayer({ ref, onClose, style, children, ...others }: Props) {
  const own = useRef<View>(null);
  const dialog = ref ?? own;
  return (
    <Animated.View
      ref={dialog}
      role="dialog"
      aria-modal
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      {...others}
      style={[styles.layer, style]}
    >
      <InitialFocusContext value={useModalBehavior(dialog, true, onClose)}>
        <AboveKeyboard>{children}</AboveKeyboard>
      </InitialFocusContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The layer receives the focus. Hide the outline, because it would surround the whole window.
  layer: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
});
