export { PromptBaseCryptoBinding, PromptBaseFiatBinding } from "./BaseCurrency";
export { PromptAccountDeletionBinding, PromptOtpToDeleteAccountBinding } from "./DeleteAccount";
export { PromptNicknameBinding } from "./PromptNickname";
export { LargeShowProfileBinding, ShowProfileBinding } from "./ShowProfile";
