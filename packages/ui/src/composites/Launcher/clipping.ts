/** Hides everything outside the window. */
export const CLIPPING = "hidden";
