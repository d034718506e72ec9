/** Runs when the first colour is worked out, not while the app starts: only named imports wait for that. */
export { default as chroma } from "chroma-js";
