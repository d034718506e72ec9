import dayjs from "dayjs";
import { getOptionalString } from "../basics";

const ISO_TEXT = /^(\d{4}-\d\d-\d\d)(?:T(\d\d:\d\d)(?::(\d\d)(?:\.(\d+))?)?(Z|[+-]\d\d:?\d\d)?)?$/;

/** UTC with milliseconds and "Z". */
export function toISODateString(ms: number): string {
  return new Date(ms).toISOString();
}

/** A text without zone mark is read as UTC. NaN for anything but an ISO time. */
export function fromISODateString(text: string): number {
  const match = ISO_TEXT.exec(text);
  if (!match) {
    return Number.NaN;
  }
  const [, date, time = "00:00", seconds = "00", fraction = "", zone = "Z"] = match;
  const utcText = `${date}T${time}:${seconds}.${fraction.slice(0, 3).padEnd(3, "0")}Z`;
  const utc = Date.parse(utcText);
  // The engines take a 31st of February for a day in March.
  return Number.isNaN(utc) || toISODateString(utc) !== utcText ? Number.NaN : utc - getZoneOffset(zone);
}

function getZoneOffset(zone: string): number {
  if (zone === "Z") {
    return 0;
  }
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(-2));
  return (zone.startsWith("-") ? -minutes : minutes) * 60_000;
}

export function fromDate(date: Date): number {
  return date.getTime();
}

/** Reads a route parameter. */
export function parseMillisecond(param?: string | number): number | undefined {
  const ms = Number(getOptionalString(String(param ?? "").trim()));
  return Number.isFinite(ms) ? ms : undefined;
}

export function isUtcDateAfterNow(text?: string): boolean {
  return text !== undefined && fromISODateString(text) > Date.now();
}

/** The time left, in words: "5 minutes". */
export function getFormattedTimeFromNow(text: string, languageCode: string): string {
  const ms = fromISODateString(text);
  if (Number.isNaN(ms)) {
    return "";
  }
  // Without its "in", as dayjs would give it, the time stands in the wrong case: "через минута".
  const pattern = dayjs.Ls[languageCode]?.relativeTime?.future ?? "in %s";
  const [wordsBefore = ""] = pattern.split("%s");
  const time = dayjs(ms).locale(languageCode).fromNow();
  return time.startsWith(wordsBefore) ? time.slice(wordsBefore.length) : time;
}
