import { useDateFormatting } from "common/views";
import { useRoot } from "core";

/**
 * Returns a function that formats the day and time, and adds the year unless it's the current year. Only use this in
 * observer components.
 */
export function useFormatTransactionTime(): (date: number) => string {
  const { time } = useRoot();
  const { formatDateTimeWithYear, formatDateTimeWithoutYear } = useDateFormatting();
  const getYear = (date: number) => new Date(date).getFullYear();
  return (date) =>
    getYear(date) === getYear(time.now()) ? formatDateTimeWithoutYear(date) : formatDateTimeWithYear(date);
}
