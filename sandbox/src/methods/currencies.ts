/*
 * Answers questions about currencies and rates from the server's settings and rate functions,
 * without using the account or changing anything.
 */
import { RateHistoryPeriod } from "api";
import * as v from "valibot";
import { findRateRecord, rateHistory } from "../domain/rates";
import type { Methods } from "./Method";
import { emptyObject, text } from "./schemas";

export const currencyMethods: Methods<
  "currencies.crypto.list" | "currencies.fiat.list" | "currencies.rates.get" | "currencies.rates.history"
> = {
  "currencies.crypto.list": {
    params: emptyObject,
    handle: ({ server }) => server.config.cryptoCurrencies,
  },

  "currencies.fiat.list": {
    params: emptyObject,
    handle: ({ server }) => server.config.fiatCurrencies,
  },

  "currencies.rates.get": {
    params: v.object({ pairs: v.array(v.object({ from: text, to: text })) }),
    // A pair without a rate becomes an empty list, which `flatMap` drops. The answer can thus be
    // shorter than the request, and items can't be matched to pairs by position.
    handle: ({ server }, { pairs }) => ({
      items: pairs.flatMap(({ from, to }) => findRateRecord(server, from, to) ?? []),
    }),
  },

  "currencies.rates.history": {
    params: v.object({
      currencies: v.array(text),
      fiat: text,
      period: v.enum(RateHistoryPeriod),
    }),
    // Currencies without any points are left out instead of being returned with an empty list.
    handle: ({ server }, { currencies, fiat, period }) => ({
      items: currencies
        .map((currency) => ({ currency, points: rateHistory(server, currency, fiat, period) }))
        .filter(({ points }) => points.length > 0),
    }),
  },
};
