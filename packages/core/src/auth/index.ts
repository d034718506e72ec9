export * from "./AccountIdStore";
export * from "./AppStateHelper";
export * from "./AuthClient";
export * from "./AuthNavigationHelper";
export * from "./AuthQuery";
export {
  AUTHORIZED,
  type AuthCredentials,
  type AuthResult,
  type BiometricSettings,
  type DirectCredentials,
  MULTI_FACTOR,
  type MultiFactorCredentials,
  NO_LOCAL_RECORD,
  PRE_AUTH,
  type PreAuthCredentials,
  RECORD_EXPIRED,
  toAuthResult,
  UNAUTHORIZED,
} from "./authResult";
export {
  fromAuthResult,
  fromBiometricSettingsDto,
  fromDirectAuthResult,
  fromPreAuthResponse,
  fromPreAuthResult,
  getBiometricSettingsFromAccount,
} from "./credentialMappers";
export * from "./ExpiredTokenRecovery";
export * from "./FreshTokenStates";
export * from "./JwtHelper";
export * from "./OAuth2RestClientHelper";
export { OnLogoutResetServiceImpl } from "./OnLogoutResetService";
export * from "./TelegramOtp";
