/** What lies outside the window is not drawn. */
export const CLIPPING = "hidden";
