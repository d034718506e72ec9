import { provideDeviceFeatures } from "common";
import { PortalProvider } from "common/views";
import type { Root } from "core";
import { act, type ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { TutorialProvider } from "ui";
import { renderWithRoot } from "ui/testing";
import { vi } from "vitest";
import "..";
import { preloadScreens } from "../loading";

// Load all screens in advance, as the app does soon after its start. Otherwise, a test might continue before the file of
// a screen has loaded, because files load in real time and the test's clock is simulated.
await preloadScreens();

const PHONE = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Makes animations follow the test's clock. */
function animateByTestClock(): void {
  vi.stubGlobal("requestAnimationFrame", (callback: FrameRequestCallback) =>
    setTimeout(() => callback(performance.now()), 16),
  );
  vi.stubGlobal("cancelAnimationFrame", (frame: number) => clearTimeout(frame));
  vi.spyOn(performance, "now").mockImplementation(() => Date.now());
}

/**
 * Renders screens into the test's page, with the providers that they need. Returns functions that simulate the user.
 */
export function renderApp(root: Root, element: ReactNode) {
  animateByTestClock();
  root.splashScreenBinding.onAnimationFinished();
  // Reset the URL of the page, because the navigation reads its first screen from it.
  window.history.replaceState(null, "", "/");
  const backHandlers: (() => boolean)[] = [];
  provideDeviceFeatures({
    listenToBackButton(handler) {
      backHandlers.push(handler);
      return () => void backHandlers.splice(backHandlers.indexOf(handler), 1);
    },
  });
  const surround = (views: ReactNode) => (
    <SafeAreaProvider initialMetrics={PHONE}>
      <PortalProvider>
        <TutorialProvider>{views}</TutorialProvider>
      </PortalProvider>
    </SafeAreaProvider>
  );
  const rendered = renderWithRoot(root, surround(element));
  return {
    ...rendered,
    rerender: (next: ReactNode) => rendered.rerender(surround(next)),
    sees: (text: string) => rendered.page.textContent?.includes(text) ?? false,
    /** Presses the button with this text or label. */
    press(text: string) {
      const button = [...rendered.page.querySelectorAll<HTMLElement>("[role^=button], button")].findLast(
        (candidate) => candidate.textContent === text || candidate.ariaLabel === text,
      );
      if (!button) {
        throw new Error(`There is no button "${text}"`);
      }
      act(() => button.click());
    },
    pressBack() {
      act(() => void backHandlers.toReversed().some((handler) => handler()));
    },
  };
}
