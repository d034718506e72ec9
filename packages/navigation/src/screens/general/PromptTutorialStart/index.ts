export { PromptTutorialStartBinding } from "./PromptTutorialStartBinding";
