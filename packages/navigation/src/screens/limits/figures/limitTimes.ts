import { fromISODateString } from "common";
import { useRoot, useStrings, WalletLimitPeriod } from "core";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Whole units: "10h", and "<1h" for less than one or none at all. */
export function formatTimeLeft(ms: number, unit: number, unitText: string): string {
  const units = Math.trunc(ms / unit);
  return units < 1 ? `<1${unitText}` : `${units}${unitText}`;
}

/** The last millisecond before the server counts anew. Its days and months are those of UTC, wherever the user is. */
export function getPeriodEnd(period: WalletLimitPeriod, now: number): number {
  const date = new Date(now);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  const next =
    period === WalletLimitPeriod.Daily
      ? Date.UTC(year, month, date.getUTCDate() + 1)
      : Date.UTC(year, month + 1);
  return next - 1;
}

/** Gives the time until the running day or month ends. For observing views. */
export function useComputeEndPeriodLimitTime(): (period: WalletLimitPeriod) => string {
  const { timeState } = useRoot();
  const strings = useStrings();
  const now = timeState.getNow(MINUTE);
  return (period) => {
    const left = getPeriodEnd(period, now) - now;
    return period === WalletLimitPeriod.Daily
      ? formatTimeLeft(left, HOUR, strings["limitsScreen.hours"])
      : formatTimeLeft(left, DAY, strings["limitsScreen.days"]);
  };
}

/** The hours until a moment, as the server writes it. Nothing where it gives none. For observing views. */
export function useDiffFormattedTime(moment: string): string | undefined {
  const { timeState } = useRoot();
  const strings = useStrings();
  const left = fromISODateString(moment) - timeState.getNow(MINUTE);
  return Number.isNaN(left) ? undefined : formatTimeLeft(left, HOUR, strings["limitsScreen.hours"]);
}
