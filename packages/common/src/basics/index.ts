export { BuyLinkError, CommonErrorCode } from "api";
export { type AsyncState, FULFILLED, PENDING, REJECTED } from "./asyncState";
export { CachedConsumableImpl } from "./CachedConsumable";
export { CoalescingReloader } from "./CoalescingReloader";
export {
  type Device,
  type DevicePermission,
  device,
  PermissionStatus,
  type PickedFile,
  provideDeviceFeatures,
} from "./device";
export { batchDisposers, type Disposer } from "./disposers";
export { COMMON_ERROR_TO_LOCALE, type ErrorDescription, ErrorParserImpl } from "./ErrorParser";
export { ErrorToJsonConverterImpl } from "./ErrorToJsonConverter";
export { type Either, error, type Failure, failure, type Success, success, unwrap, wrap } from "./either";
export * from "./errors";
export { BusImpl, type RouterEvent, RouterImpl, waitForEvent } from "./events";
export {
  compact,
  delayResolve,
  divideBy,
  expr,
  getOptionalString,
  increment,
  isValidEmail,
  throttleLeading,
  turnOut,
  use,
} from "./helpers";
export type * from "./JsonStore";
export { type Json, JsonImpl } from "./json";
export { maskSecrets, maskSecretsInText } from "./maskSecrets";
export { PermissionQueueProtectorImpl } from "./PermissionQueueProtector";
export { executeWithPostpone, type LoadOptions, type Postpone } from "./postpone";
export { decodePercentEncoding, formatQuery, parseQuery } from "./query";
export { randomBytes, randomId } from "./random";
export { retryUntilLoaded } from "./retryUntilLoaded";
export { SentryLogService } from "./SentryLog";
export { StaleAnswerFilter } from "./StaleAnswerFilter";
export { StoredJson } from "./StoredJson";
export { listenToServerEvent, type ServerEventData, type ServerNotificationSource } from "./serverEvents";
export { TaskCounter } from "./TaskCounter";
export { withTimeout } from "./timeouts";
export { reportUnexpectedError, setUnexpectedErrorReporter } from "./unexpectedErrors";
