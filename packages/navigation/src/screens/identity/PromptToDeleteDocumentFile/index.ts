export { DeleteFileQuestion } from "./DeleteFileQuestion";
export { PromptToDeleteDocumentFileBinding } from "./PromptToDeleteDocumentFileBinding";
