export { PinCard } from "./PinCard";
export {
  CheckBiometricsPinBinding,
  CheckPinBinding,
  PromptBiometricSettingsBinding,
  PromptNewPinBinding,
  PromptOtpToBiometricsBinding,
} from "./pinBindings";
