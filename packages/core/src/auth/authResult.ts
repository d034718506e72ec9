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
  /** Milliseconds by which the server's clock was ahead of the device's when the tokens came. */
  clockDistance?: number;
}

/** The user proved who he is to Google or Apple; the PIN is still to come. */
export interface PreAuthCredentials extends StoredTokens, BiometricSettings {
  isPreAuth: true;
  isDirect: false;
  multiFactorToken: string;
  hasPin: boolean;
  /** The account was made by this sign-in. Ends with the congratulation. */
  isNew: boolean;
  isFirstSignIn: boolean;
  hasRemote2faChannels: boolean;
}

/** The PIN was right; a one-time code is still to come. */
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

/** What the device keeps between two starts. */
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

/** The token that outlives the others of its record. */
export function getLongestLivedToken(credentials: AuthCredentials): string {
  return credentials.isDirect ? credentials.refreshToken : credentials.multiFactorToken;
}

export function toAuthResult(credentials: AuthCredentials): AuthResult {
  if (credentials.isPreAuth) {
    return { kind: PRE_AUTH, credentials };
  }
  return credentials.isDirect ? { kind: AUTHORIZED, credentials } : { kind: MULTI_FACTOR, credentials };
}
