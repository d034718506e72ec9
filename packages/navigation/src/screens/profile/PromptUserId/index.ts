export { PromptUserIdBinding } from "./PromptUserIdBinding";
