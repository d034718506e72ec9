export { CommonErrorSummaryTranslatorImpl } from "./CommonErrorSummaryTranslator";
export {
  AbortError,
  createCancellationError,
  FinalizationError,
  IgnoranceError,
  ignorePromise,
  runDeviceOperation,
  TimeoutError,
} from "./cancellation";
export { ErrorRecognizerStatic } from "./ErrorRecognizerStatic";
export * from "./LoadFailureFlag";
export { createPinInvalidError, createPinNotSerError, type PinError, PinErrorKind } from "./pinErrors";
export { COMMON_REST_ERROR_TO_LOCALE, CommonRestErrorCode, isCommonRestErrorDescription } from "./restErrors";
export {
  CRITICAL_SERVER_ERRORS,
  InternalError,
  isOutcomeUnknown,
  MaintenanceError,
  readPaymentAnswer,
  UnknownServerError,
} from "./serverErrors";
export { showError } from "./showError";
