import { createContext } from "react";

/**
 * Whether the sign-in or another tab covers the view. A covered view must ignore the back button. It must also stop its
 * endless animations, because a phone updates the whole screen for each of their frames.
 */
export const IsCoveredContext = createContext(false);
