export { PromptToChooseIdentityFileBinding } from "./PromptToChooseIdentityFileBinding";
