export { PromptSettingsConfirmationBinding } from "./PromptSettingsConfirmationBinding";
