/** Six weeks are enough for any month, regardless of the weekday on which it starts. */
const CELLS = 42;

export interface CalendarState {
  /** The start of the selected day. */
  date: Date;
  /** The first day of the visible month. */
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
      // Select today instead of a day in the future, which can't have any transactions yet.
      return selectDay(new Date(Math.min(action.newDay.getTime(), action.now)));
  }
}

/**
 * Returns the days that the calendar shows. They start on the 1st of the month if that is a Sunday, and otherwise on
 * the Sunday before.
 */
export function getCellCalendarInfo(month: Date): Date[] {
  const year = month.getFullYear();
  return Array.from(
    { length: CELLS },
    (_, index) => new Date(year, month.getMonth(), 1 - month.getDay() + index),
  );
}

/** Changes one end of the period, but never moves it past the other one. */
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
