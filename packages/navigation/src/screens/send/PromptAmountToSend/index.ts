export { PromptAmountToSendBinding } from "./PromptAmountToSendBinding";
