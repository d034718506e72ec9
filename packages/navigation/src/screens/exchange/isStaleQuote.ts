import { CommonErrorCode } from "api";
import { type ErrorObject, isRecord } from "common";

const CODES: readonly unknown[] = [
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
];

/** Whether the server refused a quote only because the market has moved on. */
export function isStaleQuote(error: ErrorObject | undefined): boolean {
  return isRecord(error?.body) && CODES.includes(error.body.code);
}
