export { PromptLinkToEmailBinding } from "./PromptLinkToEmailBinding";
