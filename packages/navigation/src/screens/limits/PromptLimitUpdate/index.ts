export { PromptLimitUpdateBinding } from "./PromptLimitUpdateBinding";
