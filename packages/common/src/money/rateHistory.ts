import { type Rate, RateHistoryPeriod, type RatePoint } from "api";
import dayjs from "dayjs";
import { fromISODateString, toISODateString } from "../time";
import { formatBigNumber, type Numeric, toFiniteBigNumber } from "./numeric";

/**
 * Compares the last rate with the first one, or with the previous one if `sinceFirst` is false. Returns how much the
 * rate has fallen, as a fraction of the earlier rate. If the rate has risen, the result is negative.
 */
export function getHistoryItemChange(
  points: readonly { rate: Numeric }[],
  sinceFirst: boolean,
): string | undefined {
  const last = points.at(-1);
  const earlier = sinceFirst ? points[0] : (points.at(-2) ?? last);
  const lastRate = last && toFiniteBigNumber(last.rate);
  const earlierRate = earlier && toFiniteBigNumber(earlier.rate);
  return lastRate && earlierRate && !earlierRate.isZero()
    ? formatBigNumber(earlierRate.minus(lastRate).div(earlierRate))
    : undefined;
}

/**
 * Returns the part of the history that lies in the period, followed by the current rate. Starts with the last rate from
 * before the period if there is one, because that was still the rate when the period began.
 */
export function patchRateHistoryWithLatestRate(
  history: readonly RatePoint[],
  { rate, last_updated }: Rate,
  period: RateHistoryPeriod,
): RatePoint[] {
  const end = fromISODateString(last_updated) || Date.now();
  const start = period === RateHistoryPeriod.All ? 0 : dayjs(end).subtract(1, period).valueOf();
  const past = history
    .map((point) => ({ point, time: fromISODateString(point.timestamp) }))
    .filter(({ time }) => time < end)
    .sort((a, b) => a.time - b.time);
  const first = past.findLastIndex(({ time }) => time <= start);
  const points = past.slice(Math.max(first, 0)).map(({ point }) => point);
  return [...points, { rate, timestamp: toISODateString(end) }];
}

export function toLineChartDatum({ rate }: { rate: Numeric }): { value: number } {
  return { value: toFiniteBigNumber(rate)?.toNumber() ?? 0 };
}
