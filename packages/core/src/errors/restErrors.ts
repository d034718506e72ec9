/*
 * Selects the REST codes that have a text of their own and maps each to its key. The type guard
 * narrows an error to these codes, so that its code can then index the table.
 */
import { RestErrorCode } from "api";
import { type ErrorObject, isRecord } from "common";
import type { TextKey } from "../localization";

/** Errors of the sign-in endpoints that concern a token or a one-time code. */
export const CommonRestErrorCode = {
  TokenInvalid: RestErrorCode.TokenInvalid,
  TokenExpired: RestErrorCode.TokenExpired,
  TokenNotFound: RestErrorCode.TokenNotFound,
  TwoFaMismatch: RestErrorCode.TwoFaMismatch,
} as const;
export type CommonRestErrorCode = (typeof CommonRestErrorCode)[keyof typeof CommonRestErrorCode];

export const COMMON_REST_ERROR_TO_LOCALE: Readonly<Record<CommonRestErrorCode, TextKey>> = {
  [CommonRestErrorCode.TokenInvalid]: "errors.invalidToken",
  [CommonRestErrorCode.TokenExpired]: "errors.tokenExpired",
  [CommonRestErrorCode.TokenNotFound]: "errors.tokenExpired",
  [CommonRestErrorCode.TwoFaMismatch]: "errors.2faMismatch",
};

export function isCommonRestErrorDescription(
  error: ErrorObject,
): error is ErrorObject & { body: { code: CommonRestErrorCode } } {
  // The server's code can be any text. `Object.hasOwn` rejects names such as "toString", which the
  // `in` operator would find on the prototype.
  return (
    isRecord(error.body) &&
    typeof error.body.code === "string" &&
    Object.hasOwn(COMMON_REST_ERROR_TO_LOCALE, error.body.code)
  );
}
