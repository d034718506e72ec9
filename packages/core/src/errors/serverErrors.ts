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
 * Whether a failed call may still have changed something, because the server hasn't returned a valid answer or has
 * failed itself.
 */
export function isOutcomeUnknown(error: ErrorObject): boolean {
  const code = getErrorCode(error);
  return code === undefined || CRITICAL_SERVER_ERRORS.has(code);
}

/**
 * Returns the answer to a payment. If its error leaves open whether the payment was made, adds `unansweredCall`, so
 * that the app treats the error like a lost answer.
 */
export function readPaymentAnswer<T>(answer: Either<T>): Either<T> {
  return answer.success || answer.left.unansweredCall || !isOutcomeUnknown(answer.left)
    ? answer
    : error({ ...answer.left, unansweredCall: "sent" });
}
