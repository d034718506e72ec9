/*
 * Holds the two errors that refuse a request. One carries a numeric JSON-RPC code, looked up by
 * name or given directly. The other carries a text code, from which it derives the HTTP status and
 * the response body.
 */
import { BuyLinkError, CommonErrorCode, type RestErrorBody, RestErrorCode } from "api";

/**
 * If both sources define a name, the code from `CommonErrorCode` wins, because it is spread last.
 */
const CODES = { ...BuyLinkError, ...CommonErrorCode };
type ErrorName = keyof typeof CommonErrorCode | keyof typeof BuyLinkError;

/** Thrown to reject a JSON-RPC call. */
export class ApiError extends Error {
  readonly code: number;

  constructor(
    reason: ErrorName | number,
    message = String(reason),
    readonly data?: Record<string, unknown>,
  ) {
    super(message);
    this.code = typeof reason === "number" ? reason : CODES[reason];
  }
}

const STATUS_BY_CODE: Record<string, 404 | 503> = {
  [RestErrorCode.Maintenance]: 503,
  [RestErrorCode.TokenNotFound]: 404,
};

/** Thrown to reject a REST request. */
export class RestError extends Error {
  constructor(
    readonly code: string,
    message = code,
    readonly data?: Record<string, unknown>,
  ) {
    super(message);
  }

  get status(): 400 | 404 | 503 {
    return STATUS_BY_CODE[this.code] ?? 400;
  }

  get body(): RestErrorBody {
    // Spreading an undefined `data` adds nothing, so the body then has no `data` key.
    return { code: this.code, message: this.message, ...(this.data && { data: this.data }) };
  }
}
