/*
 * Checks the date formats for four languages through the real hook. A small component captures
 * what the hook returns, and the formatting functions are then called outside rendering.
 */
import { expect, it } from "vitest";
import { RootContext } from "../contexts";
import { render } from "../testing/render";
import { type DateFormatting, useDateFormatting } from ".";

function getDateFormatting(languageCode: string): DateFormatting {
  const formattings: DateFormatting[] = [];
  function Reader() {
    formattings.push(useDateFormatting());
    return null;
  }
  // The hook reads just `languageCode` from the root, so a plain object can take the place of the
  // whole composition root.
  render(
    <RootContext value={{ userPreferenceState: { languageCode } }}>
      <Reader />
    </RootContext>,
  );
  return formattings[0] as DateFormatting;
}

it.each([
  ["en", "5 March 2024", "5 March, 07:08", "Sunday", "Su", "January"],
  ["de", "5. März 2024", "5. März, 07:08", "Sonntag", "So", "Januar"],
  ["es", "5 de marzo de 2024", "5 de marzo, 07:08", "domingo", "do", "enero"],
  ["ru", "5 марта 2024", "5 марта, 07:08", "воскресенье", "вс", "январь"],
])("formats dates in the language %s", (languageCode, date, dateTime, sunday, shortSunday, january) => {
  const formatting = getDateFormatting(languageCode);
  expect(formatting.formatDate(Date.UTC(2024, 2, 5))).toBe(date);
  // Formatting uses the local time zone, so 07:08 is expected only where local time equals UTC on
  // this date.
  expect(formatting.formatDateTimeWithoutYear("2024-03-05T07:08:09.010Z")).toBe(dateTime);
  expect(formatting.formatDateTimeWithYear(new Date("2024-03-05T07:08:09Z"))).toBe(`${date}, 07:08`);
  expect(formatting.formatLocaleDays(0)).toBe(sunday);
  expect(formatting.formatLocaleShortDays(0)).toBe(shortSunday);
  expect(formatting.formatLocaleMonth(0)).toBe(january);
  // Text that isn't an ISO date becomes NaN, which dayjs treats as invalid, so the result is
  // empty.
  expect(formatting.formatTime("soon")).toBe("");
});
