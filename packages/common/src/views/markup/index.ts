export {
  createMarkdownStyles,
  decodeEntities,
  lexMarkdown,
  type MarkdownStyles,
  type MarkdownToken,
  mergeNamedStyles,
  pickMarkdownStyle,
} from "./markdown";
export { QR } from "./qrCode";
