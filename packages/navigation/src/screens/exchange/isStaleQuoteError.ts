import { CommonErrorCode } from "api";
import { type ErrorObject, getErrorCode } from "common";

const CODES: readonly unknown[] = [
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
];

/** Whether the server refused a quote only because the market has moved on. */
export function isStaleQuoteError(error: ErrorObject | undefined): boolean {
  return error !== undefined && CODES.includes(getErrorCode(error));
}
