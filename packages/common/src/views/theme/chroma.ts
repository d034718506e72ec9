/** Re-exports chroma-js by name, because Metro loads named imports on first use, but default imports immediately. */
export { default as chroma } from "chroma-js";
