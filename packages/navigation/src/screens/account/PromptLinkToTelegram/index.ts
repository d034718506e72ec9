export { PromptLinkToTelegramBinding } from "./PromptLinkToTelegramBinding";
