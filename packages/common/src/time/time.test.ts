/*
 * Checks observed time, date parsing and waiting times against a fake clock. The clock is set to
 * the same instant before each test, so expected values are exact offsets from it. Advancing the
 * clock also fires the interval timers that notify MobX observers.
 */
import { autorun } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  fromISODateString,
  getFormattedTimeFromNow,
  isUtcDateAfterNow,
  parseMillisecond,
  TimeStateImpl,
} from ".";

/**
 * Months count from 0, so this is 2024-03-05T07:08:09.010Z.
 */
const NOW = Date.UTC(2024, 2, 5, 7, 8, 9, 10);

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
});
afterEach(() => {
  vi.useRealTimers();
});

it("runs a timer only while the current time is being observed", () => {
  const time = new TimeStateImpl();
  const seen: number[] = [];
  const stop = autorun(() => seen.push(time.getNow(1000) - NOW));
  vi.advanceTimersByTime(2500);
  expect(seen).toEqual([0, 1000, 2000]);
  // This read is outside the autorun, so it gets the exact time instead of the last tick at 2000.
  expect(time.getNow(1000)).toBe(NOW + 2500);
  stop();
  expect(vi.getTimerCount()).toBe(0);
  vi.advanceTimersByTime(5000);
  // Disposing at once leaves just the first run. It sees 2500 + 5000 = 7500, because the ticker
  // takes the time afresh when it is observed again.
  autorun(() => seen.push(time.getNow(1000) - NOW))();
  expect(seen.at(-1)).toBe(7500);
});

it.each([
  ["2024-03-05T07:08:09.010Z", NOW],
  ["2024-03-05T07:08:09.010", NOW],
  ["2024-03-05T09:08:09.010999+02:00", NOW],
  ["2024-03-05T04:38:09.01-0230", NOW],
  ["2024-03-05 09:08:09.010+02", NOW],
  ["2024-03-05 07:08:09.01", NOW],
  ["2024-03-05", Date.UTC(2024, 2, 5)],
  ["2024-02-31T00:00:00Z", Number.NaN],
  ["2024-03-05T25:00:00Z", Number.NaN],
  ["5 March 2024", Number.NaN],
  ["", Number.NaN],
])("parses the time %j as %s", (text, ms) => {
  // `toBe` compares with `Object.is`, so NaN matches NaN.
  expect(fromISODateString(text)).toBe(ms);
});

it.each([
  ["1709622489010", 1709622489010],
  [0, 0],
  ["0", 0],
  ["", undefined],
  [" ", undefined],
  [undefined, undefined],
  ["soon", undefined],
  [Number.NaN, undefined],
])("parses the route parameter %j as the time %s", (param, ms) => {
  expect(parseMillisecond(param)).toBe(ms);
});

it("formats the remaining waiting time in the user's language", () => {
  const text = "2024-03-05T07:13:09";
  expect(isUtcDateAfterNow(text)).toBe(true);
  // The text is 4 minutes and 59.99 seconds ahead, which dayjs rounds to 5 minutes.
  expect(getFormattedTimeFromNow(text, "en")).toBe("5 minutes");
  expect(getFormattedTimeFromNow(text, "de")).toBe("5 Minuten");
  expect(getFormattedTimeFromNow("2024-03-05T07:09:09", "ru")).toBe("минуту");
  // The first time is 10 ms before the fake clock. The empty text parses to NaN, and comparing NaN
  // with a number is false.
  expect([isUtcDateAfterNow("2024-03-05T07:08:09Z"), isUtcDateAfterNow(""), isUtcDateAfterNow()]).toEqual([
    false,
    false,
    false,
  ]);
});
