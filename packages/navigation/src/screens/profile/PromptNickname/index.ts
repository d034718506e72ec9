export { PromptNicknameBinding } from "./PromptNicknameBinding";
export { useSaveName } from "./useSaveName";
