/** Error codes of the JSON-RPC methods. */
export enum CommonErrorCode {
  /**
   * The negative codes are those that the JSON-RPC 2.0 specification reserves for protocol errors.
   * The positive ones belong to this API.
   */
  ParseError = -32700,
  InvalidRequest = -32600,
  MethodNotFound = -32601,
  InvalidParams = -32602,
  InternalError = -32603,
  UnknownServerError = 9999,
  Maintenance = 10000,
  Unauthorized = 2001,
  InvalidToken = 2002,
  TokenExpired = 2003,
  UserNotFound = 2004,
  UserBanned = 2005,
  IpInBlockedList = 2006,
  IpNotInAllowedList = 2007,
  TwoFaRequired = 2008,
  TwoFaIncorrect = 2009,
  IncorrectSystemTime = 2010,
  BiometryAlreadySet = 2011,
  AccountDeletionProhibited = 2012,
  InvalidIpAddress = 2013,
  IpAddressAlreadyExists = 2014,
  IpAddressNotFound = 2015,
  /**
   * The numbers have gaps, so give every new member an explicit value. A member added below this
   * one without a value would silently become 2023.
   */
  PinNotSet = 2022,
  PinInvalid = 2024,
  WalletInsufficientFunds = 3001,
  AmountTooSmall = 3002,
  EstimatedFeeChanged = 3003,
  InvalidAddress = 3004,
  CurrencyActionUnavailable = 3005,
  LimitExceeded = 3006,
  WalletTransactionBlocked = 3007,
  LinkCodeAlreadyExists = 3008,
  ReportHasNoTransactions = 3009,
  ExchangeNotAllowed = 4001,
  ExchangeTemporarilyUnavailable = 4002,
  ExchangeTokenExpired = 4003,
  ExchangeTokenInvalid = 4004,
  ExchangeRateChanged = 4005,
  ExchangeRateNotFound = 4006,
}

/** Why the server could not create a link to the payment page. */
export enum BuyLinkError {
  /**
   * These codes don't overlap with those of `CommonErrorCode`, so a number belongs to at most one
   * of the two enums.
   */
  DepositForbidden = 7001,
  DepositCreationError = 7002,
  DepositSettingsNotFound = 7003,
  DepositInactive = 7004,
  InvalidDepositIp = 7005,
  InvalidDepositAmount = 7006,
}

/** Error codes of the REST endpoints. */
export const RestErrorCode = {
  InvalidParams: "invalid_params",
  Maintenance: "app_temporarily_unavailable",
  TokenInvalid: "token_invalid",
  TokenExpired: "token_expired",
  TokenNotFound: "token_not_found",
  AccountBanned: "account_banned",
  IpInBlockedList: "ip_in_black_list",
  IpNotInAllowedList: "ip_not_in_white_list",
  TwoFaMismatch: "2fa_mismatch",
  PinNotSet: "pin_not_set",
  PinInvalid: "pin_invalid",
  PinAlreadySet: "pin_already_set",
} as const;

/**
 * The union of the values, not of the keys: "pin_invalid" is part of it, and "PinInvalid" isn't.
 */
export type RestErrorCode = (typeof RestErrorCode)[keyof typeof RestErrorCode];

/**
 * `code` is any number, so callers also need a fallback for codes that the enums don't list.
 */
export interface JsonRpcErrorBody {
  code: number;
  message: string;
  data?: Record<string, unknown>;
}

/**
 * Unlike in `JsonRpcErrorBody`, `code` is text here, so the two bodies can't share a comparison.
 */
export interface RestErrorBody {
  code: string;
  message: string;
  data?: Record<string, unknown>;
}
