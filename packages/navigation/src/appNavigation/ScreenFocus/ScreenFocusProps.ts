import type { ReactNode } from "react";

export interface ScreenFocusProps {
  /** Screen readers announce it when the screen appears. */
  title?: string;
  /** Whether the title is in a navigation bar, which has a `HeaderFocus` of its own. */
  hasHeader?: boolean;
  /**
   * Whether this is a sign-in screen. While sign-in screens cover the app, only they can have the focus, and otherwise
   * only the other screens can.
   */
  isSignIn?: boolean;
  children: ReactNode;
}
