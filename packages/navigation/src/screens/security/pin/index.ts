export {
  CheckBiometricsPinBinding,
  CheckPinBinding,
  PromptBiometricSettingsBinding,
  PromptNewPinBinding,
  PromptOtpToBiometricsBinding,
} from "./bindings";
export { PinCard } from "./PinCard";
