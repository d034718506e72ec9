export { PromptAccountDeletionBinding, PromptOtpToDeleteAccountBinding } from "./accountDeletion";
export { PromptBaseCryptoBinding, PromptBaseFiatBinding } from "./baseCurrency";
export { PromptEmailBinding } from "./PromptEmail";
export { PromptLinkToEmailBinding } from "./PromptLinkToEmail";
export { PromptLinkToTelegramBinding } from "./PromptLinkToTelegram";
export { PromptNicknameBinding } from "./PromptNickname";
export { PromptUserIdBinding } from "./PromptUserId";
export { LargeShowProfileBinding, ShowProfileBinding } from "./ShowProfile";
