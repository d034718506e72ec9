export { PromptToRemoveSessionBottomSheetBinding } from "./PromptToRemoveSessionBottomSheetBinding";
export { SessionDeletionQuestion } from "./SessionDeletionQuestion";
