export { PromptCloseAppBinding } from "./PromptCloseAppBinding";
