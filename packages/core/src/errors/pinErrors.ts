/*
 * Builds PIN errors in one form for both transports, with the REST codes as their kinds.
 */
import { RestErrorCode } from "api";
import { fromISODateString } from "common";

export const PinErrorKind = {
  PinInvalid: RestErrorCode.PinInvalid,
  PinNotSet: RestErrorCode.PinNotSet,
} as const;
export type PinErrorKind = (typeof PinErrorKind)[keyof typeof PinErrorKind];

export interface PinError {
  kind: PinErrorKind;
  /** Only set after too many wrong attempts. */
  nextAllowedAttempt?: string;
}

export function createPinInvalidError(nextAllowedAttempt?: unknown): PinError {
  // The value comes from the server unchecked. If it isn't a string with a valid date, the error
  // is created without `nextAllowedAttempt`.
  const isTime =
    typeof nextAllowedAttempt === "string" && !Number.isNaN(fromISODateString(nextAllowedAttempt));
  return isTime ? { kind: PinErrorKind.PinInvalid, nextAllowedAttempt } : { kind: PinErrorKind.PinInvalid };
}

export function createPinNotSerError(): PinError {
  return { kind: PinErrorKind.PinNotSet };
}
