export { PromptNameAndBirthdateBinding } from "./PromptNameAndBirthdateBinding";
