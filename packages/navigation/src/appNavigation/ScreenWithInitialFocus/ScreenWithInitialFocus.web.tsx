import { useIsFocused } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { DEFAULT_ROUTE_NAME } from "ui";
import type { ScreenWithInitialFocusProps } from "./ScreenWithInitialFocusProps";

/**
 * Wraps a screen. Browsers don't move the focus to a screen that appears, so this component does. When the user returns
 * to a screen, the focus returns to where it was.
 */
export const ScreenWithInitialFocus = observer(function ScreenWithInitialFocus({
  title = DEFAULT_ROUTE_NAME,
  isSignIn = false,
  children,
}: ScreenWithInitialFocusProps) {
  const { isReadyToShowUserInterface } = useRoot().appStateHelper;
  const isOnTop = useIsFocused();
  const isInReach = isOnTop && isReadyToShowUserInterface !== isSignIn;
  const view = useRef<View>(null);
  const latest = useRef<Element>(null);

  useEffect(() => {
    const screen = view.current as unknown as HTMLElement | null;
    if (!isInReach || !screen) {
      return;
    }
    const onFocus = () => {
      latest.current = document.activeElement;
    };
    screen.addEventListener("focusin", onFocus);
    // Wait a moment, because the stack navigator reports a screen as focused while another one still covers it.
    const timer = setTimeout(() => {
      if (!screen.contains(document.activeElement)) {
        const target = latest.current?.isConnected ? latest.current : screen;
        (target as HTMLElement).focus({ preventScroll: true });
      }
    });
    return () => {
      clearTimeout(timer);
      screen.removeEventListener("focusin", onFocus);
    };
  }, [isInReach]);

  return (
    <View
      ref={view}
      role="group"
      aria-label={title}
      tabIndex={-1}
      style={styles.screen}
      // Keep the Tab key from moving the focus into a covered screen.
      {...{ inert: !isOnTop }}
    >
      {children}
    </View>
  );
});

/** A no-op in browsers, because `ScreenWithInitialFocus` moves the focus to the whole screen instead of its title. */
export function HeaderWithInitialFocus({ children }: { children: ReactNode }) {
  return children;
}

const styles = StyleSheet.create({
  // Hide the focus ring, which would surround the whole screen.
  screen: { flex: 1, outlineStyle: "solid", outlineWidth: 0 },
});
