import { useIsFocused } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { DEFAULT_ROUTE_NAME } from "ui";
import type { ScreenFocusProps } from "./ScreenFocusProps";

/**
 * Holds a screen. Browsers leave the focus on what went away or was covered. Here it goes along to the screen that comes,
 * and back to where it was in a screen that comes again.
 */
export const ScreenFocus = observer(function ScreenFocus({
  title = DEFAULT_ROUTE_NAME,
  isSignIn = false,
  children,
}: ScreenFocusProps) {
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
    // The stack uncovers a screen a moment after it told so.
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
      // The Tab key must not lead into a covered screen.
      {...{ inert: !isOnTop }}
    >
      {children}
    </View>
  );
});

/** The bar belongs to its screen. */
export function HeaderFocus({ children }: { children: ReactNode }) {
  return children;
}

const styles = StyleSheet.create({
  // Needs no mark, being of the window's size.
  screen: { flex: 1, outlineStyle: "solid", outlineWidth: 0 },
});
