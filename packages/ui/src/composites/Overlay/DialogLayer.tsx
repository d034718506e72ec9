import { type ComponentProps, type ReactNode, type RefObject, useRef } from "react";
import { StyleSheet, type View } from "react-native";
import Animated from "react-native-reanimated";
import { LandingContext } from "../../controls";
import { useModal } from "./useModal";

interface Props extends Omit<ComponentProps<typeof Animated.View>, "ref" | "children"> {
  ref?: RefObject<View | null>;
  /** The back button does it. */
  onClose: () => void;
  children: ReactNode;
}

/** Fills its parent, and keeps the keyboard, the screen reader and the back button to itself. Its first heading names it. */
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
      <LandingContext value={useModal(dialog, true, onClose)}>{children}</LandingContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Takes the focus, which needs no mark on something of the window's size.
  layer: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
});
