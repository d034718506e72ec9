export { PromptFeedbackBinding } from "./PromptFeedbackBinding";
