/*
 * Turns an `ErrorObject` into the texts that the user sees. `describe` chooses by `kind`: server
 * answers go through `_describeAnswer`, while timeouts, network errors and the rest get their text
 * directly. The injected translator handles JSON-RPC errors, and the map of REST codes handles
 * REST errors. Both ways give `undefined` if they find no text, and `_describeAnswer` then decides
 * between the generic text and an empty summary.
 */
import { CommonErrorCode, type JsonRpcErrorBody, RestErrorCode } from "api";
import {
  type ErrorObject,
  GENERAL_JSON_RPC_ERROR,
  GENERAL_REST_CLIENT_ERROR,
  getErrorMessage,
  isCommonErrorResponse,
  isRecord,
  NETWORK_ERROR,
  TIMEOUT_ERROR,
} from "./errors";

/** Translation keys by error code. Codes without a translation aren't listed. */
export const COMMON_ERROR_TO_LOCALE: Readonly<Partial<Record<number, string>>> = {
  [CommonErrorCode.InvalidParams]: "authErrorScreen.title",
  [CommonErrorCode.Unauthorized]: "errors.unauthorized",
  [CommonErrorCode.InvalidToken]: "errors.invalidToken",
  [CommonErrorCode.TokenExpired]: "errors.tokenExpired",
  [CommonErrorCode.UserNotFound]: "errors.userNotFound",
  [CommonErrorCode.UserBanned]: "errors.userBanned",
  [CommonErrorCode.IpInBlockedList]: "errors.userIpIsInBlockedList",
  [CommonErrorCode.IpNotInAllowedList]: "errors.userIpIsNotInAllowedList",
  [CommonErrorCode.TwoFaRequired]: "errors.twoFaRequired",
  [CommonErrorCode.TwoFaIncorrect]: "errors.twoFAIncorrect",
  [CommonErrorCode.IncorrectSystemTime]: "errors.incorrectSystemTime",
  [CommonErrorCode.BiometryAlreadySet]: "errors.BiometryAlreadySet",
  [CommonErrorCode.AccountDeletionProhibited]: "errors.accountDeletionProhibitedIfBalanceNotEmpty",
  [CommonErrorCode.InvalidIpAddress]: "errors.invalidIpAddress",
  [CommonErrorCode.IpAddressAlreadyExists]: "errors.ipAddressAlreadyExists",
  [CommonErrorCode.IpAddressNotFound]: "errors.ipAddressNotFound",
  [CommonErrorCode.PinNotSet]: "error.pinNotSet",
  [CommonErrorCode.PinInvalid]: "checkPinScreen.error",
  [CommonErrorCode.WalletInsufficientFunds]: "errors.walletInsufficientFunds",
  [CommonErrorCode.AmountTooSmall]: "errors.amountTooSmall",
  [CommonErrorCode.EstimatedFeeChanged]: "errors.estimatedFeeChanged",
  [CommonErrorCode.InvalidAddress]: "sendCrypto.validation.addressInvalid",
  [CommonErrorCode.CurrencyActionUnavailable]: "error.actionUnavailable",
  [CommonErrorCode.LimitExceeded]: "errors.limitExceeded",
  [CommonErrorCode.WalletTransactionBlocked]: "errors.walletTransactionBlocked",
  [CommonErrorCode.LinkCodeAlreadyExists]: "errors.linkCodeAlreadyExist",
  [CommonErrorCode.ReportHasNoTransactions]: "walletStatement.errorNoTransactions",
  [CommonErrorCode.ExchangeNotAllowed]: "errors.exchangeNotAllowed",
  [CommonErrorCode.ExchangeTemporarilyUnavailable]: "errors.exchangeTemporarilyUnavailable",
  [CommonErrorCode.ExchangeTokenExpired]: "errors.exchangeTokenExpired",
  [CommonErrorCode.ExchangeTokenInvalid]: "errors.exchangeTokenInvalid",
  [CommonErrorCode.ExchangeRateChanged]: "errors.exchangeRateChanged",
  [CommonErrorCode.ExchangeRateNotFound]: "errors.exchangeTemporarilyUnavailable",
};

/**
 * The `unknown` keys allow a lookup with whatever the answer contains, without a type check first.
 * Keys are compared without conversion, so the text "7" wouldn't find an entry for the number 7.
 */
const REST_ERROR_TO_LOCALE = new Map<unknown, string>([
  [RestErrorCode.InvalidParams, "authErrorScreen.title"],
  [RestErrorCode.TokenInvalid, "errors.invalidToken"],
  [RestErrorCode.TokenExpired, "errors.tokenExpired"],
  [RestErrorCode.TokenNotFound, "errors.tokenExpired"],
  [RestErrorCode.AccountBanned, "errors.userBanned"],
  [RestErrorCode.IpInBlockedList, "errors.userIpIsInBlockedList"],
  [RestErrorCode.IpNotInAllowedList, "errors.userIpIsNotInAllowedList"],
  [RestErrorCode.TwoFaMismatch, "errors.2faMismatch"],
  [RestErrorCode.PinNotSet, "error.pinNotSet"],
  [RestErrorCode.PinInvalid, "checkPinScreen.error"],
]);

export interface ErrorDescription {
  /**
   * Can be "" if the caller set `ignoreUnknownProperties`, so such a caller must be ready for an
   * empty text.
   */
  summary: string;
  /**
   * Only set for JSON-RPC and REST errors. Timeouts, network errors and other errors have none.
   */
  code?: number | string;
  details?: string;
}

/** Turns an error into a message for the user. */
export class ErrorParserImpl {
  constructor(
    private readonly root: { readonly localization: { getTranslation(key: string): string } },
    private readonly _translator: { translate(body: JsonRpcErrorBody): string | undefined },
  ) {}

  /**
   * Returns the texts to show to the user. If a server error has no translation, `summary` is a generic text. The
   * option `ignoreUnknownProperties` replaces this generic text with "", and adds the server's own message as
   * `details`.
   */
  describe(error: ErrorObject, options?: { ignoreUnknownProperties?: boolean }): ErrorDescription {
    switch (error.kind) {
      case GENERAL_JSON_RPC_ERROR:
      case GENERAL_REST_CLIENT_ERROR:
        return this._describeAnswer(error, options?.ignoreUnknownProperties ?? false);
      case TIMEOUT_ERROR:
        return { summary: this._translate("errors.failedWithTimeout") };
      case NETWORK_ERROR:
        return { summary: this._translate("Error.no.internet.title"), details: error.description };
      default:
        // With `||` instead of `??`, an empty description or message also falls through to the
        // next source, down to the generic text.
        return { summary: error.description || getErrorMessage(error.raw) || this._getFallbackText() };
    }
  }

  private _describeAnswer(error: ErrorObject, isServerTextOnly: boolean): ErrorDescription {
    // A body that isn't an object, such as plain text, counts as an empty one. The lookups below
    // then find no code instead of failing.
    const body = isRecord(error.body) ? error.body : {};
    const text =
      error.kind === GENERAL_JSON_RPC_ERROR
        ? this._translateJsonRpcError(error)
        : this._translateRestCode(body.code);
    // The type check keeps a code of 0 or "", which a test with `||` would drop. If the body has
    // no code and `statusCode` is 502, the result is 502.
    const code =
      typeof body.code === "number" || typeof body.code === "string" ? body.code : error.statusCode;
    // An answer without a known code gets the generic summary, or "" if `isServerTextOnly` is set.
    // With that flag, `details` is filled even if a translation was found; without it, the
    // server's message is left out.
    return {
      summary: text || (isServerTextOnly ? "" : this._getFallbackText()),
      code,
      details: isServerTextOnly ? getErrorMessage(body) : undefined,
    };
  }

  private _translateJsonRpcError(error: ErrorObject): string | undefined {
    if (!isCommonErrorResponse(error)) {
      return undefined;
    }
    // An exception from the translator counts as a missing translation. Otherwise `describe` would
    // itself throw while an error is being reported.
    try {
      return this._translator.translate(error.body as JsonRpcErrorBody);
    } catch {
      return undefined;
    }
  }

  private _translateRestCode(code: unknown): string | undefined {
    // Returns `undefined` for an unknown code, not the generic text, because `_describeAnswer`
    // must be able to tell the two cases apart.
    const key = REST_ERROR_TO_LOCALE.get(code);
    return key === undefined ? undefined : this._translate(key);
  }

  private _getFallbackText(): string {
    return this._translate("authErrorScreen.title");
  }

  /**
   * Reads `localization` from `root` on each call, so a replaced object is used from the next call
   * on.
   */
  private _translate(key: string): string {
    return this.root.localization.getTranslation(key);
  }
}
