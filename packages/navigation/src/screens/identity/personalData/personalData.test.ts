/*
 * Checks how dates are formatted, which birthdays are refused, and how the form state merges,
 * validates and returns data. The clock is fixed at noon on 15 January 2025, because the latest
 * year and the minimum age both depend on the current time.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { formatDate, getBirthdayError } from "./birthday";
import { PersonalFormState } from "./PersonalFormState";

const ANN = { first_name: "Ann", last_name: "Lee", birthday: "1990-01-01" };

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 0, 15, 12) });
});
afterEach(() => {
  vi.useRealTimers();
});

// In the last row, the digits 01011990 are read as year 0101, month 19 and day 90, which the
// limits turn into 1900-12-31.
it.each([
  ["1990", "1990"],
  ["19900", "1990-0"],
  ["1990-", "1990"],
  ["1990-010", "1990-01-0"],
  ["1990-01-011", "1990-01-01"],
  ["1990-13-45", "1990-12-31"],
  ["1990-00-00", "1990-01-01"],
  ["0000", "1900"],
  ["2999", "2025"],
  ["01.01.1990", "1900-12-31"],
])("formats the typed date %s as %s", (typed, shown) => {
  expect(formatDate(typed)).toBe(shown);
});

// Someone born on 2007-01-15 turns 18 on the fixed day and is accepted; one day later is underage.
it.each([
  [" ", "Empty"],
  ["1990-01", "Invalid"],
  ["2001-02-29", "Invalid"],
  ["2000-02-29", undefined],
  ["2007-01-15", undefined],
  ["2007-01-16", "Underage"],
])("returns the error for the birthday %j: %s", (birthday, error) => {
  expect(getBirthdayError(birthday)).toBe(error);
});

it("doesn't overwrite what the user has typed when the saved data arrives", () => {
  const form = new PersonalFormState({ first_name: " " });
  form.setBirthday("20200101");
  form.setInitialValue(ANN);
  expect([form.firstName, form.lastName, form.birthday]).toEqual([" ", "Lee", "2020-01-01"]);
  expect([form.errorMap, form.isValid]).toEqual([undefined, true]);
  form.submit();
  expect(form.errorMap).toEqual({ firstName: true, lastName: false, birthday: "Underage" });
  expect(form.isValid).toBe(false);
  form.setFirstName(" Ann ");
  expect(form.errorMap).toBeUndefined();
  form.setBirthday("19900101");
  form.submit();
  expect([form.isValid, form.isChanged, form.getValue()]).toEqual([true, true, ANN]);
  // `isChanged` looks at the text as typed: " Ann " counted as a change although its trimmed value
  // equals the saved one.
  form.setFirstName("Ann");
  expect(form.isChanged).toBe(false);
});
