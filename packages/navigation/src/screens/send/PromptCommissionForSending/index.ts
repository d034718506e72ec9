export { LargePromptCommissionForSendingBinding } from "./LargePromptCommissionForSendingBinding";
export { PromptCommissionForSendingBinding } from "./PromptCommissionForSendingBinding";
