/** Each value equals its name, to keep logs readable. */
export const ErrorKind = {
  UNKNOWN_ERROR: "UNKNOWN_ERROR",
  BUSY_ERROR: "BUSY_ERROR",
  CANCELLATION_ERROR: "CANCELLATION_ERROR",
  USER_CANCELLATION_ERROR: "USER_CANCELLATION_ERROR",
  TIMEOUT_ERROR: "TIMEOUT_ERROR",
  NETWORK_ERROR: "NETWORK_ERROR",
  GENERAL_JSON_RPC_ERROR: "GENERAL_JSON_RPC_ERROR",
  GENERAL_REST_CLIENT_ERROR: "GENERAL_REST_CLIENT_ERROR",
  KEY_VALUE_STORE_GET_ERROR: "KEY_VALUE_STORE_GET_ERROR",
  KEY_VALUE_STORE_SET_ERROR: "KEY_VALUE_STORE_SET_ERROR",
  KEY_VALUE_STORE_DELETE_ERROR: "KEY_VALUE_STORE_DELETE_ERROR",
  PERMISSION_ERROR: "PERMISSION_ERROR",
  CHANNEL_BLOCKED_ERROR: "CHANNEL_BLOCKED_ERROR",
  BIOMETRICS_ERROR: "BIOMETRICS_ERROR",
} as const;
export type ErrorKind = (typeof ErrorKind)[keyof typeof ErrorKind];

export const {
  UNKNOWN_ERROR,
  BUSY_ERROR,
  CANCELLATION_ERROR,
  USER_CANCELLATION_ERROR,
  TIMEOUT_ERROR,
  NETWORK_ERROR,
  GENERAL_JSON_RPC_ERROR,
  GENERAL_REST_CLIENT_ERROR,
  KEY_VALUE_STORE_GET_ERROR,
  KEY_VALUE_STORE_SET_ERROR,
  KEY_VALUE_STORE_DELETE_ERROR,
  PERMISSION_ERROR,
  CHANNEL_BLOCKED_ERROR,
  BIOMETRICS_ERROR,
} = ErrorKind;

export interface ErrorObject {
  kind: ErrorKind;
  raw?: unknown;
  description?: string;
  body?: unknown;
  statusCode?: number;
  /**
   * Set if a call over the socket ended without an answer. If this is "sent", the server may have carried out the call,
   * so a retry could do the same thing twice.
   */
  unansweredCall?: "sent" | "not sent";
}

export class ErrorRepositoryImpl {
  create(fields: ErrorObject): ErrorObject {
    return { ...fields };
  }
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

export function isErrorObject(value: unknown): value is ErrorObject {
  return isRecord(value) && typeof value.kind === "string" && Object.hasOwn(ErrorKind, value.kind);
}

/** Returns the server's error code: a number for JSON-RPC errors, or a string for REST errors. */
export function getErrorCode({ body }: ErrorObject): unknown {
  return isRecord(body) ? body.code : undefined;
}

/** Whether the server answered a JSON-RPC call with a numeric error code. */
export function isCommonErrorResponse(error: ErrorObject): boolean {
  return error.kind === GENERAL_JSON_RPC_ERROR && typeof getErrorCode(error) === "number";
}

/** Reads the message of a thrown value. Anything can be thrown, not only errors. */
export function getErrorMessage(thrown: unknown): string | undefined {
  const message = isRecord(thrown) ? thrown.message : thrown;
  return typeof message === "string" && message !== "" ? message : undefined;
}

export type ErrorClass = new (message?: string, options?: { cause?: unknown }) => Error;

export function createErrorClass(
  name: string,
  { message: defaultMessage, base = Error }: { message: string; base?: ErrorClass },
): ErrorClass {
  class CustomError extends base {
    constructor(message = defaultMessage, options?: { cause?: unknown }) {
      super(message);
      // Some engines ignore the `cause` option.
      if (options && "cause" in options) {
        this.cause = options.cause;
      }
    }
  }
  CustomError.prototype.name = name;
  return CustomError;
}
