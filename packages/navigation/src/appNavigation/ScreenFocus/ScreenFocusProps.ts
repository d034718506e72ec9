import type { ReactNode } from "react";

export interface ScreenFocusProps {
  /** What a screen reader says on arrival. */
  title?: string;
  /** Its title stands in a bar, which has a focus of its own. */
  hasHeader?: boolean;
  /** The sign-in is in reach while the app is not, and the other way round. */
  isSignIn?: boolean;
  children: ReactNode;
}
