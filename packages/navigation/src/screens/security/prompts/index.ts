export { Prompt } from "./Prompt";
export { PromptButtons, PromptText, PromptTitle, PromptWords } from "./parts";
export { TwoButtonPrompt } from "./TwoButtonPrompt";
