export { PromptToRemoveSessionBottomSheetBinding } from "./PromptToRemoveSessionBottomSheetBinding";
export { SessionDeletionConfirmation } from "./SessionDeletionConfirmation";
