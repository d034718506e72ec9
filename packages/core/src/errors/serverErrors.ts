import { CommonErrorCode } from "api";
import { createErrorClass, type ErrorClass } from "common";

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
