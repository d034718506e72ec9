export { DeleteFileConfirmation, PromptToDeleteDocumentFileBinding } from "./DeleteFileConfirmation";
