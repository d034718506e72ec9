/** Six weeks show every month, whatever day it begins on. */
const CELLS = 42;

export interface CalendarState {
  /** The midnight at which the chosen day begins. */
  date: Date;
  /** The first day of the month on show. */
  month: Date;
}

export type CalendarAction = "NEXT_MONTH" | "PREV_MONTH" | { newDay: Date; now: number };

export function createCalendarState(value: number): CalendarState {
  return selectDay(new Date(value));
}

export function calendarReducer(state: CalendarState, action: CalendarAction): CalendarState {
  switch (action) {
    case "NEXT_MONTH":
      return { ...state, month: addMonths(state.month, 1) };
    case "PREV_MONTH":
      return { ...state, month: addMonths(state.month, -1) };
    default:
      // What has not happened yet can't be looked up.
      return selectDay(new Date(Math.min(action.newDay.getTime(), action.now)));
  }
}

/** The days from the Sunday before the month on. */
export function getCellCalendarInfo(month: Date): Date[] {
  const year = month.getFullYear();
  return Array.from(
    { length: CELLS },
    (_, index) => new Date(year, month.getMonth(), 1 - month.getDay() + index),
  );
}

/** The period with one bound changed. Neither bound passes the other. */
export function changePeriod(
  { isSourceRequested, from, to }: { isSourceRequested: boolean; from?: number; to?: number },
  day: number,
): { from?: number; to?: number } {
  return isSourceRequested
    ? { from: Math.min(day, to ?? day), to }
    : { from, to: Math.max(day, from ?? day) };
}

function selectDay(date: Date): CalendarState {
  const year = date.getFullYear();
  const month = date.getMonth();
  return { date: new Date(year, month, date.getDate()), month: new Date(year, month) };
}

export function addMonths(month: Date, count: number): Date {
  return new Date(month.getFullYear(), month.getMonth() + count);
}
