export { PromptCommentToSendBinding } from "./PromptCommentToSendBinding";
