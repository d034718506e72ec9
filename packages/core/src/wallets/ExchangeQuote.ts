import type { RouteParams } from "../navigation/routeModel";

/** The terms of an exchange. The server accepts its `token` once, and only for a minute. */
export type ExchangeQuote = RouteParams<"PROMPT_OTP_TO_EXCHANGE_ROUTE">;
