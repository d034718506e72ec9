import { createContext } from "react";

/**
 * Whether the sign-in or another tab covers the view. A covered view must not show anything on top of the app or react
 * to the back button. It must also stop its endless animations, because a phone updates the whole screen for each of
 * their frames.
 */
export const IsCovered = createContext(false);
