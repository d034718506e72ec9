import { variance } from "common/views";
import type { ComponentProps } from "react";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { DialogLayer } from "../Overlay";

/** The safe area insets for the content. They are zero, because the backdrop already applies the real ones. */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * Dims the app and centres the content on top of it, within the safe area. With `isLight`, it dims the app less. Pressing
 * the backdrop has no effect.
 */
export function ModalBackdrop({ children, ...others }: Omit<ComponentProps<typeof Background>, "style">) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const room = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <Background {...others} style={room}>
      <SafeAreaInsetsContext value={NO_INSETS}>{children}</SafeAreaInsetsContext>
    </Background>
  );
}

const Background = variance(DialogLayer)(({ palette, chroma }) => ({
  root: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: chroma(palette.blackout).alpha(0.7).hex(),
  },
  isLight: { backgroundColor: chroma(palette.blackout).alpha(0.3).hex() },
}));
