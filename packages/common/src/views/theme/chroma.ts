/** A named re-export is evaluated on first use, which keeps chroma-js out of the app's start. */
export { default as chroma } from "chroma-js";
