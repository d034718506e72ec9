import { createContext } from "react";

/**
 * Whether the sign-in or another tab covers the view. A covered view must ignore the back button. It must also stop its
 * endless animations. Otherwise, a phone would keep redrawing the whole screen.
 */
export const IsCoveredContext = createContext(false);
