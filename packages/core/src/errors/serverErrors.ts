import { CommonErrorCode } from "api";
import {
  createErrorClass,
  type Either,
  type ErrorClass,
  type ErrorObject,
  error,
  getErrorCode,
} from "common";

export const MaintenanceError = createErrorClass("MaintenanceError", {
  message: "The server is under maintenance",
});
export const InternalError = createErrorClass("InternalError", {
  message: "An internal server error occurred",
});
export const UnknownServerError = createErrorClass("UnknownServerError", {
  message: "An unknown server error occurred",
});

/** Errors of the server that can open an error screen. */
export const CRITICAL_SERVER_ERRORS: ReadonlyMap<unknown, ErrorClass> = new Map([
  [CommonErrorCode.Maintenance, MaintenanceError],
  [CommonErrorCode.InternalError, InternalError],
  [CommonErrorCode.UnknownServerError, UnknownServerError],
]);

/**
 * Whether a failed call leaves open what the server has done, because its answer got lost or the server itself has
 * failed. If the call was a change, it may have been made.
 */
export function isOutcomeUnknown(error: ErrorObject): boolean {
  const code = getErrorCode(error);
  return code === undefined || CRITICAL_SERVER_ERRORS.has(code);
}

/**
 * Use this for the answer to a payment. If its error doesn't say whether the payment was made, the app then treats the
 * payment like one whose answer got lost.
 */
export function readPaymentAnswer<T>(answer: Either<T>): Either<T> {
  return answer.success || answer.left.unansweredCall || !isOutcomeUnknown(answer.left)
    ? answer
    : error({ ...answer.left, unansweredCall: "sent" });
}
