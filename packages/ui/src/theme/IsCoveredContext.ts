import { createContext } from "react";

/**
 * Whether the sign-in or another tab covers the view. If so, the view is invisible, and the back button isn't meant for
 * it. The view must then stop its endless animations, because a phone updates the whole screen for each of their
 * frames.
 */
export const IsCoveredContext = createContext(false);
