import dayjs from "dayjs";
import { useMemo } from "react";
import { fromISODateString } from "../../time";
import { RootContext, useForcedContext } from "../contexts";

/** Epoch milliseconds, an ISO date or a `Date`. */
type Moment = number | string | Date;

interface DateForm {
  day: string;
  year: string;
}

const COMMON_FORM: DateForm = { day: "D MMMM", year: " YYYY" };
const FORMS: Partial<Record<string, DateForm>> = {
  de: { day: "D. MMMM", year: " YYYY" },
  es: { day: "D [de] MMMM", year: " [de] YYYY" },
  pt: { day: "D [de] MMMM", year: " [de] YYYY" },
};
const TIME = "HH:mm";

// The names of the weekdays are taken from the first week of January 2023, because 1 January was a Sunday.
const YEAR = 2023;
const MONTH = 0;

export interface DateFormatting {
  /** "5 March 2024" */
  formatDate(moment: Moment): string;
  /** "07:08" */
  formatTime(moment: Moment): string;
  /** "Tuesday" */
  formatWeekDay(moment: Moment): string;
  /** "5 March 2024, 07:08" */
  formatDateTimeWithYear(moment: Moment): string;
  /** "5 March, 07:08" */
  formatDateTimeWithoutYear(moment: Moment): string;
  /** 0 is Sunday in every language. */
  formatLocaleDays(day: number): string;
  formatLocaleShortDays(day: number): string;
  /** 0 is January. */
  formatLocaleMonth(month: number): string;
}

function createDateFormatting(languageCode: string): DateFormatting {
  const { day, year } = FORMS[languageCode] ?? COMMON_FORM;
  const format = (moment: Moment, form: string) => {
    const date = dayjs(typeof moment === "string" ? fromISODateString(moment) : moment);
    return date.isValid() ? date.locale(languageCode).format(form) : "";
  };
  return {
    formatDate: (moment) => format(moment, day + year),
    formatTime: (moment) => format(moment, TIME),
    formatWeekDay: (moment) => format(moment, "dddd"),
    formatDateTimeWithYear: (moment) => format(moment, `${day}${year}, ${TIME}`),
    formatDateTimeWithoutYear: (moment) => format(moment, `${day}, ${TIME}`),
    formatLocaleDays: (weekDay) => format(new Date(YEAR, MONTH, 1 + weekDay), "dddd"),
    formatLocaleShortDays: (weekDay) => format(new Date(YEAR, MONTH, 1 + weekDay), "dd"),
    formatLocaleMonth: (month) => format(new Date(YEAR, month, 1), "MMMM"),
  };
}

interface Root {
  readonly userPreferenceState: { readonly languageCode: string };
}

/** Formats dates in the user's language and time zone. Returns "" for an invalid date. */
export function useDateFormatting(): DateFormatting {
  const { languageCode } = (useForcedContext(RootContext) as Root).userPreferenceState;
  return useMemo(() => createDateFormatting(languageCode), [languageCode]);
}
