import type { ReactNode } from "react";
import { SafeAreaFrameContext, SafeAreaInsetsContext } from "react-native-safe-area-context";

const FRAME = { x: 0, y: 0, width: 390, height: 800 };
const INSETS = { top: 30, right: 0, bottom: 40, left: 0 };

/** Simulates a phone with a status bar of 30 pixels and a navigation bar of 40 pixels. */
export function SimulatedSafeArea({ children }: { children?: ReactNode }) {
  return (
    <SafeAreaFrameContext value={FRAME}>
      <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
