/** The `overflow` style that hides everything outside the window. */
export const HIDDEN_OVERFLOW = "hidden";
