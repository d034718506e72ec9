export { PromptNewLimitBinding } from "./PromptNewLimitBinding";
