/** The `overflow` style that hides everything outside the window. */
export const WINDOW_OVERFLOW = "hidden";
