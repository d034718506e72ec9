import { useDateFormatting } from "common/views";
import { useRoot } from "core";

/**
 * Returns a function that formats the day and time, and the year unless it is the current one. For observer components.
 */
export function useFormatTransactionTime(): (date: number) => string {
  const { time } = useRoot();
  const { formatDateTimeWithYear, formatDateTimeWithoutYear } = useDateFormatting();
  const getYear = (date: number) => new Date(date).getFullYear();
  return (date) =>
    getYear(date) === getYear(time.now()) ? formatDateTimeWithoutYear(date) : formatDateTimeWithYear(date);
}
