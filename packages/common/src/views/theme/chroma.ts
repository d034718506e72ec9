/** A named re-export is evaluated on first use, so the app only loads chroma-js once a style needs it. */
export { default as chroma } from "chroma-js";
