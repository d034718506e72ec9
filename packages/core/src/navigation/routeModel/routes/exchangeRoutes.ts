/*
 * Describes the screens of the exchange flow as data: a path segment and the parameters that each
 * screen takes. Three parameter groups are declared first and spread into the routes that need
 * them, so one edit to a group changes several paths at once. Within a route each query key has to
 * be unique, because writing stores values by key and a second one would replace the first.
 */
import type { ErrorObject } from "common";
import type { RouteTable } from "../RouteDefinition";
import {
  decimal,
  flag,
  memoryOnly,
  required,
  secondSegment,
  text,
  time,
  unfinishedAmount,
  withDefault,
} from "../routeParams";

const search = text("s");
/**
 * The source wallet is the path segment after the route's own, and the rest are query parameters,
 * as in "exchangeReceipt/7?to=8&v=1.5&t". A bare "t" reads as true, "t=0" as false, and without
 * "t" the value is undefined.
 */
const receipt = {
  walletIdFrom: required(secondSegment),
  walletIdTo: text("to"),
  currencyTo: text("cto"),
  value: unfinishedAmount("v"),
  isTargetValue: flag("t"),
};
const summary = {
  valueFrom: required(unfinishedAmount("vFrom")),
  valueTo: required(unfinishedAmount("vTo")),
  currencyFrom: required(text("cFrom")),
  currencyTo: required(text("cTo")),
};
/**
 * Here the source wallet is the query parameter "wFrom", not a path segment as in `receipt`. A
 * missing "isT" reads as false, while "isT=0" and "isT" keep their own values.
 */
const quote = {
  token: required(text("token")),
  exchangeRate: required(decimal("r")),
  date: required(time("d")),
  fee: unfinishedAmount("fee"),
  walletIdFrom: required(text("wFrom")),
  walletIdTo: text("wTo"),
  isTargetValueLastChanged: withDefault(flag("isT"), false),
  ...summary,
};

/**
 * `as const` keeps the literal screen names and segments in the type, and `satisfies` still checks
 * every entry against `RouteTable`.
 */
export const exchangeRoutes = {
  PROMPT_SOURCE_CRYPTO_TO_EXCHANGE_ROUTE: {
    screen: "PromptSourceCryptoToExchange",
    segment: "sourceCryptoToExchange",
    params: { search },
    phoneTab: 2,
  },
  PROMPT_EXCHANGE_RECEIPT_ROUTE: {
    screen: "PromptExchangeReceipt",
    segment: "exchangeReceipt",
    below: "PromptSourceCryptoToExchange",
    params: receipt,
  },
  PROMPT_CRYPTO_TO_EXCHANGE_ROUTE: {
    screen: "PromptCryptoToExchange",
    segment: "cryptoToExchange",
    params: {
      isSourceRequested: required(flag("src")),
      disabledCrypto: text("disabled"),
      search,
      ...receipt,
    },
  },
  PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE: {
    screen: "PromptConfirmationForExchange",
    segment: "confirmExchange",
    linkOpens: "PromptSourceCryptoToExchange",
    below: "PromptSourceCryptoToExchange",
    params: {
      ...quote,
      /** Why the user can't confirm this quote any more. */
      error: memoryOnly<ErrorObject>(),
    },
  },
  PROMPT_OTP_TO_EXCHANGE_ROUTE: {
    screen: "PromptOtpToExchange",
    segment: "otpToExchange",
    linkOpens: "PromptSourceCryptoToExchange",
    withoutAds: true,
    below: "PromptSourceCryptoToExchange",
    params: quote,
  },
  NOTIFY_ABOUT_SUCCESSFUL_EXCHANGE_ROUTE: {
    screen: "NotifyAboutSuccessfulExchange",
    segment: "exchangeSuccess",
    linkOpens: "ListHistory",
    params: summary,
  },
} as const satisfies RouteTable;
