export { PromptFeedbackBinding } from "./PromptFeedback";
export { PromptRateBinding } from "./PromptRate";
