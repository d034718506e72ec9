import type { ReactNode } from "react";

export interface ScreenWithInitialFocusProps {
  /** The title of the screen. In browsers, screen readers announce it when the screen appears. */
  title?: string;
  /** Whether the title is in a navigation bar, which has a `HeaderWithInitialFocus` of its own. */
  hasHeader?: boolean;
  /**
   * Whether this is one of the sign-in screens, which cover the app. While the app is covered, only sign-in screens can
   * have the focus. Otherwise, only the other screens can.
   */
  isSignIn?: boolean;
  children: ReactNode;
}
