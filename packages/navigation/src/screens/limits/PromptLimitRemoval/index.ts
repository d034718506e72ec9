export { PromptLimitRemovalBinding } from "./PromptLimitRemovalBinding";
