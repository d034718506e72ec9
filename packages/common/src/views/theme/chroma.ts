/** A named re-export is evaluated on first use, so the app doesn't load chroma-js when it starts. */
export { default as chroma } from "chroma-js";
