export { PromptNicknameBinding } from "./PromptNicknameBinding";
export { useSaveNickname } from "./useSaveNickname";
