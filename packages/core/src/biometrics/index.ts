export * from "./MobileBiometricSettingsManager";
export * from "./MobileBiometricSettingsRpcHelper";
export * from "./MobileBiometricSettingsStore";
export * from "./MobileBiometricStateHelper";
export * from "./MobileBiometricsService";
