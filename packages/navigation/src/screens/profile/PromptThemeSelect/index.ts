export { PromptThemeBinding } from "./PromptThemeBinding";
