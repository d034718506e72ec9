import { type ComponentProps, type ReactNode, type RefObject, useRef } from "react";
import { StyleSheet, type View } from "react-native";
import Animated from "react-native-reanimated";
import { InitialFocusContext } from "../../controls";
import { AboveKeyboard } from "../layouts/AboveKeyboard";
import { useModal } from "./useModal";

interface Props extends Omit<ComponentProps<typeof Animated.View>, "ref" | "children"> {
  ref?: RefObject<View | null>;
  /** The back button does it. */
  onClose: () => void;
  children: ReactNode;
}

/**
 * Fills its parent, and keeps the keys, the screen reader and the back button to itself. Its first heading names it. What
 * it holds stands above the open keyboard.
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
      <InitialFocusContext value={useModal(dialog, true, onClose)}>
        <AboveKeyboard>{children}</AboveKeyboard>
      </InitialFocusContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Takes the focus, which needs no mark on something of the window's size.
  layer: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
});
