import dayjs from "dayjs";
import { getOptionalString } from "../basics";

const ISO_TEXT = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(?::(\d\d)(?:\.(\d+))?)?(Z|[+-]\d\d(?::?\d\d)?)?)?$/;

/** Formats a time in UTC, with milliseconds and "Z". */
export function toISODateString(ms: number): string {
  return new Date(ms).toISOString();
}

/** Reads text without a time zone as UTC. Returns NaN if the text isn't an ISO date. */
export function fromISODateString(text: string): number {
  const match = ISO_TEXT.exec(text);
  if (!match) {
    return Number.NaN;
  }
  const [, date, time = "00:00", seconds = "00", fraction = "", zone = "Z"] = match;
  const utcText = `${date}T${time}:${seconds}.${fraction.slice(0, 3).padEnd(3, "0")}Z`;
  const utc = Date.parse(utcText);
  // Reject dates that don't exist. JavaScript engines may turn February 31 into a day in March.
  return Number.isNaN(utc) || toISODateString(utc) !== utcText ? Number.NaN : utc - getZoneOffset(zone);
}

/**
 * Returns epoch milliseconds for sorting. Text that isn't an ISO date becomes 0, because NaN would mix up the whole
 * order.
 */
export function parseTimeOrZero(time: string | number): number {
  return typeof time === "number" ? time : fromISODateString(time) || 0;
}

function getZoneOffset(zone: string): number {
  if (zone === "Z") {
    return 0;
  }
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(3).replace(":", ""));
  return (zone.startsWith("-") ? -minutes : minutes) * 60_000;
}

export function fromDate(date: Date): number {
  return date.getTime();
}

/** Parses a time in epoch milliseconds from a route parameter. */
export function parseMillisecond(param?: string | number): number | undefined {
  const ms = Number(getOptionalString(String(param ?? "").trim()));
  return Number.isFinite(ms) ? ms : undefined;
}

export function isUtcDateAfterNow(text?: string): boolean {
  return text !== undefined && fromISODateString(text) > Date.now();
}

/** Returns the remaining time in words, such as "5 minutes". */
export function getFormattedTimeFromNow(text: string, languageCode: string): string {
  const ms = fromISODateString(text);
  if (Number.isNaN(ms)) {
    return "";
  }
  // Remove the word "in" ourselves. dayjs can leave it out, but then uses the wrong grammatical case in Russian:
  // "минута" instead of "минуту".
  const pattern = dayjs.Ls[languageCode]?.relativeTime?.future ?? "in %s";
  const [wordsBefore = ""] = pattern.split("%s");
  const time = dayjs(ms).locale(languageCode).fromNow();
  return time.startsWith(wordsBefore) ? time.slice(wordsBefore.length) : time;
}
