import { PortalProvider } from "common/views";
import type { Root } from "core";
import type { ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { drawOnRoot } from "ui/testing";

const PHONE = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Draws screens into the page of a test, with all that the app gives them. */
export function drawApp(root: Root, element: ReactNode) {
  return drawOnRoot(
    root,
    <SafeAreaProvider initialMetrics={PHONE}>
      <PortalProvider>{element}</PortalProvider>
    </SafeAreaProvider>,
  );
}
