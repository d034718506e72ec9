import { createContext } from "react";

/**
 * For all that the sign-in or another tab may cover: true while it does. Then nothing of it shows, and the back button
 * isn't its own. What moves without an end rests: for each of its frames a phone brings the whole screen up to date.
 */
export const IsCovered = createContext(false);
