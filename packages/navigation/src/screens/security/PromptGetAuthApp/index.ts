export { PromptGetAuthAppBinding } from "./PromptGetAuthAppBinding";
