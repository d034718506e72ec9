export { Prompt } from "./Prompt";
export { PromptQuestion } from "./PromptQuestion";
export { PromptButtons, PromptText, PromptTitle, PromptWords } from "./parts";
