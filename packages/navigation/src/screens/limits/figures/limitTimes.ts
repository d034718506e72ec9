import { fromISODateString } from "common";
import { useRoot, useStrings, WalletLimitPeriod } from "core";
import dayjs from "dayjs";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Whole units: "10h", and "<1h" for less than one or none at all. */
export function formatTimeLeft(ms: number, unit: number, unitText: string): string {
  // Whole minutes first: the last millisecond of a day stands for its end.
  const units = Math.trunc(ms / MINUTE) / (unit / MINUTE);
  return units < 1 ? `<1${unitText}` : `${Math.trunc(units)}${unitText}`;
}

/** Gives the time until the running day or month ends. For observing views. */
export function useComputeEndPeriodLimitTime(): (period: WalletLimitPeriod) => string {
  const { timeState } = useRoot();
  const strings = useStrings();
  const now = timeState.getNow(MINUTE);
  return (period) =>
    period === WalletLimitPeriod.Daily
      ? formatTimeLeft(dayjs(now).endOf("day").valueOf() - now, HOUR, strings["limitsScreen.hours"])
      : formatTimeLeft(dayjs(now).endOf("month").valueOf() - now, DAY, strings["limitsScreen.days"]);
}

/** The hours until a moment, as the server writes it. For observing views. */
export function useDiffFormattedTime(moment: string): string {
  const { timeState } = useRoot();
  const strings = useStrings();
  return formatTimeLeft(
    fromISODateString(moment) - timeState.getNow(MINUTE),
    HOUR,
    strings["limitsScreen.hours"],
  );
}
