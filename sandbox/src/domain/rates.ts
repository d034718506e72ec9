import type { DecimalText, Rate, RateHistoryPeriod, RatePoint } from "api";
import type { Server } from "../Server";
import { hashText } from "../state";
import { decimal } from "./money";

const HOUR = 3600 * 1000;
const DAY = 24 * HOUR;
const RATE_DIGITS = 12;

const HISTORIES: Record<RateHistoryPeriod, { step: number; steps: number }> = {
  day: { step: HOUR, steps: 24 },
  week: { step: 6 * HOUR, steps: 28 },
  month: { step: DAY, steps: 30 },
  year: { step: 7 * DAY, steps: 52 },
  all: { step: 14 * DAY, steps: 53 },
};

/**
 * Returns how much a price varies. The prices of fiat currencies and USDT vary much less than those of other
 * currencies.
 */
function getVolatility(code: string): number {
  return { USD: 0, USDT: 0.0005, EUR: 0.02, GBP: 0.02, CHF: 0.02 }[code] ?? 0.25;
}

/**
 * Returns the price `age` ms ago, divided by the current price. The price curve of a currency is always the same.
 */
function getPastPriceFactor(code: string, age: number): number {
  const phase = hashText(code) % 7;
  const days = age / DAY;
  const wave = (length: number) => Math.sin(phase + days / length) - Math.sin(phase);
  return Math.exp(getVolatility(code) * (wave(90) + 0.5 * wave(11) + 0.1 * wave(1.3) + 0.03 * wave(0.17)));
}

function liveFactor(server: Server, code: string): number {
  if (!server.hasLiveRates) {
    return 1;
  }
  const { liveRatesInterval } = server.numbers;
  const tick = Math.floor(server.time.now() / liveRatesInterval);
  return 1 + 0.01 * getVolatility(code) * (Math.sin(tick / 9 + hashText(code)) + Math.sin(tick / 2.3));
}

function price(server: Server, code: string, age = 0): number | undefined {
  const current = server.config.prices.get(code);
  return current && current * liveFactor(server, code) * getPastPriceFactor(code, age);
}

/**
 * Returns the price of one unit of `from` in the currency `to`, now or `age` ms ago. Returns `undefined` if one of the
 * two currencies has no price.
 */
export function findRate(server: Server, from: string, to: string, age = 0): DecimalText | undefined {
  const fromPrice = price(server, from, age);
  const toPrice = price(server, to, age);
  return fromPrice && toPrice
    ? decimal(fromPrice).dividedBy(toPrice).precision(RATE_DIGITS).toFixed()
    : undefined;
}

export function findRateRecord(server: Server, from: string, to: string): Rate | undefined {
  const rate = findRate(server, from, to);
  const { pricesChangedAt } = server.config;
  const changedAt = server.hasLiveRates ? server.time.now() : pricesChangedAt;
  return rate === undefined ? undefined : { from, to, rate, last_updated: new Date(changedAt).toISOString() };
}

/** Returns the rates from oldest to newest, ending with the current one. */
export function rateHistory(
  server: Server,
  currency: string,
  fiat: string,
  period: RateHistoryPeriod,
): RatePoint[] {
  const { step, steps } = HISTORIES[period];
  const now = server.time.now();
  return Array.from({ length: steps + 1 }, (_, index) => (steps - index) * step).flatMap((age) => {
    const rate = findRate(server, currency, fiat, age);
    return rate === undefined ? [] : [{ rate, timestamp: new Date(now - age).toISOString() }];
  });
}
