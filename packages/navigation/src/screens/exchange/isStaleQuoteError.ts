import { CommonErrorCode } from "api";
import { type ErrorObject, getErrorCode } from "common";

const CODES: readonly unknown[] = [
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
];

/** Whether the server has rejected a quote only because of its age or its rate, so that a new quote may be accepted. */
export function isStaleQuoteError(error: ErrorObject | undefined): boolean {
  return error !== undefined && CODES.includes(getErrorCode(error));
}
