import { fromISODateString } from "common";
import { useRoot, useStrings, WalletLimitPeriod } from "core";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * Formats a time in whole units, such as "10h". Anything shorter than one unit becomes "<1h", including negative times.
 */
export function formatTimeLeft(ms: number, unit: number, unitText: string): string {
  const units = Math.trunc(ms / unit);
  return units < 1 ? `<1${unitText}` : `${units}${unitText}`;
}

/** Returns the last millisecond of the current day or month in the user's time zone. */
function getLimitPeriodEnd(period: WalletLimitPeriod, now: number): number {
  const date = new Date(now);
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const next =
    period === WalletLimitPeriod.Daily
      ? new Date(year, month, date.getDate() + 1)
      : new Date(year, month + 1);
  return next.getTime() - 1;
}

/**
 * Returns a function that formats the time until the current day or month ends. Only use this in observer components.
 */
export function useComputeEndPeriodLimitTime(): (period: WalletLimitPeriod) => string {
  const { timeState } = useRoot();
  const strings = useStrings();
  const now = timeState.getNow(MINUTE);
  return (period) => {
    const left = getLimitPeriodEnd(period, now) - now;
    return period === WalletLimitPeriod.Daily
      ? formatTimeLeft(left, HOUR, strings["limitsScreen.hours"])
      : formatTimeLeft(left, DAY, strings["limitsScreen.days"]);
  };
}

/**
 * Returns how many hours are left until `moment`, such as "10h", or `undefined` if `moment` isn't a valid date. Only
 * use this in observer components.
 */
export function useDiffFormattedTime(moment: string): string | undefined {
  const { timeState } = useRoot();
  const strings = useStrings();
  const left = fromISODateString(moment) - timeState.getNow(MINUTE);
  return Number.isNaN(left) ? undefined : formatTimeLeft(left, HOUR, strings["limitsScreen.hours"]);
}
