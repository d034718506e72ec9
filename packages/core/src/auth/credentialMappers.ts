/*
 * Turns the server's sign-in answers and biometric flags into the credentials that the app works
 * with. Each mapper sets `isPreAuth` and `isDirect` to fixed values, by which `toAuthResult` later
 * tells the three kinds apart. None of them sets `clockDistance`, so it is absent until a caller
 * adds it.
 */
import type { Account, BiometricFlags, DirectAnswer, MultiFactorAnswer, PreSignInAnswer } from "api";
import { isMultiFactorResult } from "common";
import type {
  BiometricSettings,
  DirectCredentials,
  MultiFactorCredentials,
  PreAuthCredentials,
} from "./authResult";

export function fromPreAuthResult(answer: PreSignInAnswer): PreAuthCredentials {
  // A missing flag counts as `false`. Both fields below start with this value, but only `isNew`
  // changes once the user has seen the congratulations screen.
  const isNew = Boolean(answer.is_new);
  return {
    isPreAuth: true,
    isDirect: false,
    multiFactorToken: answer.multi_factor_token,
    hasPin: answer.has_pin,
    isNew,
    isFirstSignIn: isNew,
    hasRemote2faChannels: answer.has_remote_2fa_channels,
    ...fromBiometricSettingsDto(answer),
  };
}

export function fromAuthResult(
  answer: MultiFactorAnswer | DirectAnswer,
): MultiFactorCredentials | DirectCredentials {
  return isMultiFactorResult(answer)
    ? { isPreAuth: false, isDirect: false, multiFactorToken: answer.multi_factor_token }
    : fromDirectAuthResult(answer);
}

export function fromDirectAuthResult(answer: DirectAnswer): DirectCredentials {
  return {
    isPreAuth: false,
    isDirect: true,
    refreshToken: answer.refresh_token,
    accessToken: answer.access_token,
  };
}

export function fromBiometricSettingsDto(flags: BiometricFlags): BiometricSettings {
  return { hasTwoFaBiometrics: flags.has_2fa_biometrics, hasSignInBiometrics: flags.has_sign_in_biometrics };
}

/**
 * Copies just the two flags, so that the token doesn't travel along with the settings.
 */
export function fromPreAuthResponse(credentials: PreAuthCredentials): BiometricSettings {
  const { hasTwoFaBiometrics, hasSignInBiometrics } = credentials;
  return { hasTwoFaBiometrics, hasSignInBiometrics };
}

/** Leaves out what the server hasn't reported. */
export function getBiometricSettingsFromAccount({
  settings,
}: Pick<Account, "settings">): Partial<BiometricSettings> {
  return { hasTwoFaBiometrics: settings.biometry["2fa"], hasSignInBiometrics: settings.biometry.sign_in };
}
