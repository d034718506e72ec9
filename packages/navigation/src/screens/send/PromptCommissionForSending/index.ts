export { PromptCommissionForSendingBinding } from "./PromptCommissionForSendingBinding";
