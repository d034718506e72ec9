/*
 * Checks how the history's period filter turns from typed text or calendar selections into
 * timestamps, and from there into the selection for an account statement. The tests share one
 * fixed clock, `NOW`, and one stubbed time zone, so results that depend on today or on a clock
 * change stay the same on each run. In the test of the calendar's reducer, the returned state goes
 * into the next call, so the order of its steps matters.
 */
import { TransactionFilterKind } from "core";
import { expect, it, vi } from "vitest";
import { dropDefaultEndDate, toStatementSelection } from "./historyFilter";
import {
  calendarReducer,
  changePeriod,
  createCalendarState,
  getCellCalendarInfo,
} from "./PromptDateOfHistoryPeriod/calendar";
import { formatDate, parsePeriod } from "./PromptPeriodToFilterHistory/dates";

// In this time zone, 30 March 2025 has 23 hours and 26 October 2025 has 25.
vi.stubEnv("TZ", "Europe/Zurich");

/**
 * `Date` counts months from 0, so this is 2 November 2025 at 14:00. An hour within the day shows
 * whether a result is the current moment or the start of today.
 */
const NOW = new Date(2025, 10, 2, 14).getTime();
/**
 * Takes the month counted from 1 and returns midnight at the start of that day.
 */
const at = (year: number, month: number, day: number) => new Date(year, month - 1, day).getTime();

it.each([
  ["05.03.2024", "07.03.24", at(2024, 3, 5), at(2024, 3, 7)],
  ["5.3.2024", "7.03.24", at(2024, 3, 5), at(2024, 3, 7)],
  ["05032024", "070324", at(2024, 3, 5), at(2024, 3, 7)],
  // A start after the end, and invalid or missing dates.
  ["07.03.24", "05.03.24", at(2024, 3, 7), at(2024, 3, 7)],
  ["31.02.24", "x", at(2024, 3, 2), undefined],
  ["", "", undefined, undefined],
  // Dates in the future.
  ["01.01.2030", "", at(2025, 11, 2), undefined],
  ["02.11.25", "01.01.2030", at(2025, 11, 2), NOW],
])("reads the typed dates %j and %j as the start and the end of a period", (from, to, start, end) => {
  // A start after the end moves the end to the start. 31 February 2024 rolls over to 2 March,
  // because that February has 29 days. A future start becomes midnight today, but a future end
  // becomes `NOW` itself.
  expect(parsePeriod({ from, to }, NOW)).toEqual({ from: start, to: end });
});

it("treats a day selected in the calendar like the same date typed by hand, even when the clocks change", () => {
  // These are March and October, the months in which the clocks change.
  for (const month of [2, 9]) {
    const days = getCellCalendarInfo(new Date(2025, month));
    // Stepping by 24 hours from midnight would give 26 October twice, so fewer than 42 dates would
    // differ.
    expect(new Set(days.map((day) => formatDate(day.getTime()))).size).toBe(42);
    expect(days.map((day) => day.getDay()).slice(0, 8)).toEqual([0, 1, 2, 3, 4, 5, 6, 0]);
    for (const day of days) {
      // Days after 2 November in the October grid are expected to become the start of today.
      expect(parsePeriod({ from: formatDate(day.getTime()) ?? "", to: "" }, NOW).from).toBe(
        Math.min(day.getTime(), at(2025, 11, 2)),
      );
    }
  }
});

it("lets the user select a day in any month, but no day in the future", () => {
  const write = ({ date, month }: ReturnType<typeof createCalendarState>) =>
    [formatDate(date.getTime()), month.getMonth() + 1, month.getFullYear()].join(" ");
  let state = createCalendarState(at(2025, 1, 15));
  state = calendarReducer(state, "PREV_MONTH");
  // Switching the month doesn't change the selected day.
  expect(write(state)).toBe("15.01.25 12 2024");
  state = calendarReducer(state, { newDay: new Date(2024, 11, 15), now: NOW });
  expect(write(state)).toBe("15.12.24 12 2024");
  expect(write(calendarReducer(state, "NEXT_MONTH"))).toBe("15.12.24 1 2025");
  // The next day is in the future, so today is selected instead and the calendar shows its month.
  expect(write(calendarReducer(state, { newDay: new Date(2025, 10, 3), now: NOW }))).toBe("02.11.25 11 2025");
});

it.each([
  [5, 7, "start", 6, [6, 7]],
  [5, 7, "start", 9, [7, 7]],
  [5, 7, "end", 3, [5, 5]],
  [undefined, undefined, "end", 3, [undefined, 3]],
])(
  "never lets a period start after its end (days %s to %s, the user moves the %s to %d)",
  (from, to, bound, day, expected) => {
    // Only the moved bound is cut: in the period 5 to 7, moving the start to 9 gives 7 to 7.
    const period = changePeriod({ isSourceRequested: bound === "start", from, to }, day);
    expect([period.from, period.to]).toEqual(expected);
  },
);

it("converts the history's filters to those of an account statement, in the user's time zone", () => {
  const filter = {
    from: at(2025, 3, 29),
    to: at(2025, 3, 30),
    transactionFilterKind: TransactionFilterKind.To,
  };
  // The offsets differ because the clocks change on 30 March. `toEqual` ignores keys whose value
  // is `undefined`, so `types` needn't be listed.
  expect(toStatementSelection(filter, ["a", "b"], NOW)).toEqual({
    wallets_ids: ["a", "b"],
    date_from: "2025-03-29T00:00:00+01:00",
    date_to: "2025-03-30T23:59:59+02:00",
    direction: "to",
  });
  const withdrawals = { walletId: "a", transactionFilterKind: TransactionFilterKind.Withdraw };
  expect(toStatementSelection(withdrawals, ["a", "b"], NOW)).toEqual({
    wallets_ids: ["a"],
    date_to: "2025-11-02T23:59:59+01:00",
    types: ["withdraw"],
  });
});

it("removes an end date of today from the filter if there is no start date", () => {
  expect(dropDefaultEndDate({ to: NOW }, NOW).to).toBeUndefined();
  expect(dropDefaultEndDate({ to: at(2025, 11, 1) }, NOW).to).toBe(at(2025, 11, 1));
  expect(dropDefaultEndDate({ from: at(2025, 11, 1), to: NOW }, NOW).to).toBe(NOW);
});
