/** The value of each kind is its own name, so that logs stay readable. */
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
  /** Epoch milliseconds by the clock of the server, in its own answer. */
  answeredAt?: number;
  /**
   * Set when a call over the socket ended without its answer. After "sent" the server may have done what it was asked
   * for, so that a second try could do it twice.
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

/** What the server calls its error by. */
export function getErrorCode({ body }: ErrorObject): unknown {
  return isRecord(body) ? body.code : undefined;
}

/** The server answered a JSON-RPC call with an error that has a number. */
export function isCommonErrorResponse(error: ErrorObject): boolean {
  return error.kind === GENERAL_JSON_RPC_ERROR && typeof getErrorCode(error) === "number";
}

/** What a thrown value says: anything can be thrown, not only errors. */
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
      // Not every engine reads the option.
      if (options && "cause" in options) {
        this.cause = options.cause;
      }
    }
  }
  CustomError.prototype.name = name;
  return CustomError;
}
