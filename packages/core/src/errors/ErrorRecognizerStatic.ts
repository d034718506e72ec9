/*
 * Answers questions about a server error by comparing its code with the known ones. The code is
 * read only if the error's kind fits the transport, so a REST check can't match a JSON-RPC error,
 * or the reverse. Most REST refusals must also have status 400, while the JSON-RPC checks look at
 * the code alone.
 */
import { CommonErrorCode, RestErrorCode } from "api";
import {
  type ErrorObject,
  GENERAL_JSON_RPC_ERROR,
  GENERAL_REST_CLIENT_ERROR,
  getErrorCode,
  isRecord,
} from "common";
import { createPinInvalidError, createPinNotSerError, type PinError } from "./pinErrors";

/** Recognizes the server's errors, whether they come from JSON-RPC calls or REST requests. */
export const ErrorRecognizerStatic = {
  // Doesn't depend on the status, so "2fa_mismatch" is recognized with status 403 too.
  isCodeMismatchInRest: (error: ErrorObject): boolean => getRestCode(error) === RestErrorCode.TwoFaMismatch,
  isTokenInvalidInRest: (error: ErrorObject): boolean => isRefusal(error, RestErrorCode.TokenInvalid),
  isTokenExpiredInRest: (error: ErrorObject): boolean => isRefusal(error, RestErrorCode.TokenExpired),
  isUserIpNotInAllowedListRest: (error: ErrorObject): boolean =>
    isRefusal(error, RestErrorCode.IpNotInAllowedList),
  isUserIpInBlockedListRest: (error: ErrorObject): boolean => isRefusal(error, RestErrorCode.IpInBlockedList),
  isUserBannedInRest: (error: ErrorObject): boolean => isRefusal(error, RestErrorCode.AccountBanned),
  isPinAlreadySet: (error: ErrorObject): boolean => getRestCode(error) === RestErrorCode.PinAlreadySet,

  isTokenInvalidInJsonRpc: (error: ErrorObject): boolean =>
    getJsonRpcCode(error) === CommonErrorCode.InvalidToken,
  isTokenExpiredInJsonRpc: (error: ErrorObject): boolean =>
    getJsonRpcCode(error) === CommonErrorCode.TokenExpired,
  isUserIpNotInAllowedList: (error: ErrorObject): boolean =>
    getJsonRpcCode(error) === CommonErrorCode.IpNotInAllowedList,
  isUserIpInBlockedList: (error: ErrorObject): boolean =>
    getJsonRpcCode(error) === CommonErrorCode.IpInBlockedList,
  isUserBannedInJsonRpc: (error: ErrorObject): boolean =>
    getJsonRpcCode(error) === CommonErrorCode.UserBanned,

  // Accepts any status, because maintenance can arrive as a 503, for example.
  isMaintenance: (error: ErrorObject): boolean =>
    getRestCode(error) === RestErrorCode.Maintenance || getJsonRpcCode(error) === CommonErrorCode.Maintenance,

  getPinError(error: ErrorObject): PinError | undefined {
    // An error has one kind, so at most one of the two calls returns a code. That lets a single
    // switch list the codes of both transports.
    switch (getRestCode(error) ?? getJsonRpcCode(error)) {
      case RestErrorCode.PinNotSet:
      case CommonErrorCode.PinNotSet:
        return createPinNotSerError();
      case RestErrorCode.PinInvalid:
      case CommonErrorCode.PinInvalid:
        return createPinInvalidError(getNextAllowedAttempt(error));
      default:
        return undefined;
    }
  },
};

/**
 * The code alone isn't enough here: "token_expired" with status 401 isn't recognized as an expired
 * token.
 */
function isRefusal(error: ErrorObject, code: RestErrorCode): boolean {
  return error.statusCode === 400 && getRestCode(error) === code;
}

function getRestCode(error: ErrorObject): unknown {
  return error.kind === GENERAL_REST_CLIENT_ERROR ? getErrorCode(error) : undefined;
}

function getJsonRpcCode(error: ErrorObject): unknown {
  return error.kind === GENERAL_JSON_RPC_ERROR ? getErrorCode(error) : undefined;
}

/**
 * The body may be plain text or absent, so each level is checked before it is read. The result is
 * still unchecked, and `createPinInvalidError` drops it if it isn't a time.
 */
function getNextAllowedAttempt({ body }: ErrorObject): unknown {
  return isRecord(body) && isRecord(body.data) ? body.data.next_allowed_attempt : undefined;
}
