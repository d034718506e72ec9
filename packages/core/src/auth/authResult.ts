export const UNAUTHORIZED: unique symbol = Symbol("UNAUTHORIZED");
export const PRE_AUTH: unique symbol = Symbol("PRE_AUTH");
export const AUTHORIZED: unique symbol = Symbol("AUTHORIZED");
export const MULTI_FACTOR: unique symbol = Symbol("MULTI_FACTOR");

export const NO_LOCAL_RECORD: unique symbol = Symbol("NO_LOCAL_RECORD");
export const RECORD_EXPIRED: unique symbol = Symbol("RECORD_EXPIRED");

export interface BiometricSettings {
  hasTwoFaBiometrics: boolean;
  hasSignInBiometrics: boolean;
}

interface StoredTokens {
  /** How many milliseconds the server's clock was ahead of the device's when the tokens were received. */
  clockDistance?: number;
}

/** The user has signed in with a provider such as Google, but hasn't entered the PIN yet. */
export interface PreAuthCredentials extends StoredTokens, BiometricSettings {
  isPreAuth: true;
  isDirect: false;
  multiFactorToken: string;
  hasPin: boolean;
  /** Whether this sign-in has created the account. Turns `false` once the user has seen the congratulations screen. */
  isNew: boolean;
  isFirstSignIn: boolean;
  hasRemote2faChannels: boolean;
}

/** The user has passed the PIN step, but still has to confirm the sign-in with a second factor. */
export interface MultiFactorCredentials extends StoredTokens {
  isPreAuth: false;
  isDirect: false;
  multiFactorToken: string;
}

export interface DirectCredentials extends StoredTokens {
  isPreAuth: false;
  isDirect: true;
  multiFactorToken?: undefined;
  accessToken: string;
  refreshToken: string;
}

/** The sign-in data that stays on the device when the app is closed. */
export type AuthCredentials = PreAuthCredentials | MultiFactorCredentials | DirectCredentials;

export type AuthResult =
  | {
      kind: typeof UNAUTHORIZED;
      reason: typeof NO_LOCAL_RECORD | typeof RECORD_EXPIRED;
      credentials?: undefined;
    }
  | { kind: typeof PRE_AUTH; credentials: PreAuthCredentials }
  | { kind: typeof MULTI_FACTOR; credentials: MultiFactorCredentials }
  | { kind: typeof AUTHORIZED; credentials: DirectCredentials };

/** Returns the token that expires last. */
export function getLongestLivedToken(credentials: AuthCredentials): string {
  return credentials.isDirect ? credentials.refreshToken : credentials.multiFactorToken;
}

export function toAuthResult(credentials: AuthCredentials): AuthResult {
  if (credentials.isPreAuth) {
    return { kind: PRE_AUTH, credentials };
  }
  return credentials.isDirect ? { kind: AUTHORIZED, credentials } : { kind: MULTI_FACTOR, credentials };
}
