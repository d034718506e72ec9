import type { DirectAnswer, MultiFactorAnswer } from "api";
import type { BusImpl, ErrorObject, RouterImpl } from "common";
import type { AUTHORIZED, AuthResult, MULTI_FACTOR, PRE_AUTH, UNAUTHORIZED } from "../authResult";

export const RESET: unique symbol = Symbol("RESET");
export const PRE_SIGN_IN: unique symbol = Symbol("PRE_SIGN_IN");
export const SIGN_IN_BY_PIN: unique symbol = Symbol("SIGN_IN_BY_PIN");
export const SIGN_IN_BY_OTP: unique symbol = Symbol("SIGN_IN_BY_OTP");
export const SIGN_IN_BY_BIOMETRICS: unique symbol = Symbol("SIGN_IN_BY_BIOMETRICS");
export const SIGN_IN_BY_REFRESH_TOKEN: unique symbol = Symbol("SIGN_IN_BY_REFRESH_TOKEN");
export const COMPLETE_LINKAGE: unique symbol = Symbol("COMPLETE_LINKAGE");
export const TOUCH: unique symbol = Symbol("TOUCH");
export const SIGN_OUT: unique symbol = Symbol("SIGN_OUT");

/** The result of a sign-in with Google, Apple or Telegram. */
export interface ProviderAnswer {
  provider: "google" | "apple" | "telegram";
  token: string;
  telegram_bot_name?: string;
}

export type LinkageAnswer = MultiFactorAnswer | DirectAnswer;

/**
 * Which token the biometric key has signed: the multi-factor token of a new sign-in, or the refresh token of a
 * signed-in account.
 */
export enum BiometricAuthKind {
  SignIn,
  Refresh,
}

export interface BiometricRequest {
  kind: BiometricAuthKind;
  token: string;
  signature: string;
}

export type OtpInput = { code: string } | { signature: string };

export interface AuthRequests {
  [RESET]: [];
  [PRE_SIGN_IN]: [answer: ProviderAnswer];
  [SIGN_IN_BY_PIN]: [pin: string];
  [SIGN_IN_BY_OTP]: [input: OtpInput];
  [SIGN_IN_BY_BIOMETRICS]: [request: BiometricRequest];
  [SIGN_IN_BY_REFRESH_TOKEN]: [refreshToken: string, deviceId: string];
  [COMPLETE_LINKAGE]: [answer: LinkageAnswer];
  [TOUCH]: [];
  [SIGN_OUT]: [local: boolean | undefined];
}

export interface AuthResponses {
  [UNAUTHORIZED]: [result: AuthResult];
  [PRE_AUTH]: [result: AuthResult];
  [AUTHORIZED]: [result: AuthResult];
  [MULTI_FACTOR]: [result: AuthResult];
}

/** Reports the start and the result of sign-in operations. */
export interface AuthClientEvents {
  readonly requests: RouterImpl<AuthRequests>;
  readonly responses: RouterImpl<AuthResponses>;
  readonly errors: BusImpl<[ErrorObject]>;
}
