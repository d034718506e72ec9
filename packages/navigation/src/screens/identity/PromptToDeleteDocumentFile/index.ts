export { DeleteFileQuestion, PromptToDeleteDocumentFileBinding } from "./DeleteFileQuestion";
