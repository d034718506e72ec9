export { PromptLanguageBinding } from "./PromptLanguageBinding";
