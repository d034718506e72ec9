import type { ReactNode } from "react";

export interface ScreenFocusProps {
  /** The title of the screen. In browsers, screen readers announce it when the screen appears. */
  title?: string;
  /** Whether the title is in a navigation bar, which has a `HeaderWithInitialFocus` of its own. */
  hasHeader?: boolean;
  /**
   * Whether this is a sign-in screen. Sign-in screens can only have the focus while they cover the app, and other
   * screens only while the app isn't covered.
   */
  isSignIn?: boolean;
  children: ReactNode;
}
