export { PromptSignOutBinding } from "./PromptSignOutBinding";
