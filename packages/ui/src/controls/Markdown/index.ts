export { mergeNamedStyles } from "common/views";
export * from "./ErrorMarkdown";
export * from "./Markdown";
