export { PromptAccountDeletionBinding } from "./PromptAccountDeletionBinding";
export { PromptOtpToDeleteAccountBinding } from "./PromptOtpToDeleteAccountBinding";
