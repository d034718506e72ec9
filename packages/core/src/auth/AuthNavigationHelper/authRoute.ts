import type { ErrorObject } from "common";

export const SHOW_CRITICAL_ERROR: unique symbol = Symbol("SHOW_CRITICAL_ERROR");
export const PRE_CLOSE_MESSAGE: unique symbol = Symbol("PRE_CLOSE_MESSAGE");
export const SHOW_PENDING_AUTH: unique symbol = Symbol("SHOW_PENDING_AUTH");
export const ASK_PIN: unique symbol = Symbol("ASK_PIN");
export const TOKEN_EXPIRED_ERROR: unique symbol = Symbol("TOKEN_EXPIRED_ERROR");
export const SHOW_AUTH_ERROR: unique symbol = Symbol("SHOW_AUTH_ERROR");
export const WELCOME: unique symbol = Symbol("WELCOME");
export const ASK_OTP: unique symbol = Symbol("ASK_OTP");
export const CONGRATULATE: unique symbol = Symbol("CONGRATULATE");
export const ASK_NEW_PIN: unique symbol = Symbol("ASK_NEW_PIN");
export const SHOW_PENDING_CONNECTION: unique symbol = Symbol("SHOW_PENDING_CONNECTION");
export const SHOW_CONNECTION_ERROR: unique symbol = Symbol("SHOW_CONNECTION_ERROR");
export const SHOW_ACCOUNT_ERROR: unique symbol = Symbol("SHOW_ACCOUNT_ERROR");

type ErrorRouteKind =
  | typeof SHOW_CRITICAL_ERROR
  | typeof SHOW_AUTH_ERROR
  | typeof SHOW_CONNECTION_ERROR
  | typeof SHOW_ACCOUNT_ERROR;

type PlainRouteKind =
  | typeof PRE_CLOSE_MESSAGE
  | typeof SHOW_PENDING_AUTH
  | typeof ASK_PIN
  | typeof TOKEN_EXPIRED_ERROR
  | typeof WELCOME
  | typeof ASK_OTP
  | typeof CONGRATULATE
  | typeof ASK_NEW_PIN
  | typeof SHOW_PENDING_CONNECTION;

/** A sign-in, loading or error screen that covers the app. */
export type AuthRoute =
  { kind: ErrorRouteKind; params: { error: ErrorObject } } | { kind: PlainRouteKind; params?: undefined };

export type AuthRouteKind = AuthRoute["kind"];
