export { ChangeAuthenticatorModalBinding } from "./ChangeAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticator";
export { LgSecuritySettingsBinding, ListSecuritySettingsBinding } from "./ListSecuritySettings";
export { PromptGetAuthAppBinding } from "./PromptGetAuthApp";
export { PromptOtpToChangeTwoFaSettingsBinding } from "./PromptOtpToChangeTwoFaSettings";
export { PromptOtpToDisableTwoFaBinding } from "./PromptOtpToDisableTwoFa";
export { PromptOtpToEnableTwoFaBinding } from "./PromptOtpToEnableTwoFa";
export { PromptTwoFaChannelInfoBinding } from "./PromptTwoFaChannelInfo";
export {
  CheckBiometricsPinBinding,
  CheckPinBinding,
  PromptBiometricSettingsBinding,
  PromptNewPinBinding,
  PromptOtpToBiometricsBinding,
} from "./pin";
export { ShowGeneratedSecretBinding } from "./ShowTwoFaGenerateSecret";
export { ShowTwoFaStatusBinding } from "./ShowTwoFaSettings";
export { TwoFaIntroductionBinding } from "./TwoFaIntroduction";
export { TwoFaRequiredBinding } from "./TwoFaRequired";
export { PromptSettingsConfirmationBinding } from "./TwoFaSettingsConfirmation";
export { TwoFaShowSecretQrBinding } from "./TwoFaShowSecretQr";
