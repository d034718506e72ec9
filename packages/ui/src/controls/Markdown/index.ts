export { mergeNamedStyles } from "common/views";
export { ErrorMarkdown } from "./ErrorMarkdown";
export { Markdown, type MarkdownNamedStyles, type MarkdownOverrides, type MarkdownRules } from "./Markdown";
