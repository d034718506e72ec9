export { PromptEmailBinding } from "./PromptEmailBinding";
