export { MobileBiometricSettingsManagerImpl } from "./MobileBiometricSettingsManager";
export { MobileBiometricSettingsRpcHelperImpl } from "./MobileBiometricSettingsRpcHelper";
export { MobileBiometricSettingsStoreService } from "./MobileBiometricSettingsStore";
export { MobileBiometricStateHelperImpl } from "./MobileBiometricStateHelper";
export { type BiometricConfirmation, MobileBiometricsService } from "./MobileBiometricsService";
