import type { TextKey } from "core";
import dayjs from "dayjs";

const MIN_AGE = 18;
const FIRST_YEAR = 1900;

export const BirthdayErrors = {
  Invalid: "Invalid",
  Underage: "Underage",
  Empty: "Empty",
} as const;
export type BirthdayErrors = keyof typeof BirthdayErrors;

export const BIRTHDAY_ERROR_TO_LOCALE: Readonly<Record<BirthdayErrors, TextKey>> = {
  Invalid: "verification.validate.error",
  Underage: "verification.validate.errorUnderTheAge",
  Empty: "profileSettingsScreen.verificationError",
};

/** Inserts the dashes of a date while the user types its digits, and keeps each part within its limits. */
export function formatDate(text: string): string {
  const digits = text.replace(/\D/g, "");
  const year = limit(digits.slice(0, 4), 4, FIRST_YEAR, new Date().getFullYear());
  const month = limit(digits.slice(4, 6), 2, 1, 12);
  const day = limit(digits.slice(6, 8), 2, 1, 31);
  return [year, month, day].filter(Boolean).join("-");
}

/**
 * Keeps a part of the date between `least` and `most`. Returns the part unchanged until the user has typed all its
 * digits.
 */
function limit(part: string, length: number, least: number, most: number): string {
  return part.length < length
    ? part
    : String(Math.min(Math.max(Number(part), least), most)).padStart(length, "0");
}

export function getBirthdayError(text: string): BirthdayErrors | undefined {
  if (text.trim() === "") {
    return BirthdayErrors.Empty;
  }
  const birthday = dayjs(text, "YYYY-MM-DD", true);
  if (!birthday.isValid()) {
    return BirthdayErrors.Invalid;
  }
  return birthday.isAfter(dayjs().subtract(MIN_AGE, "year")) ? BirthdayErrors.Underage : undefined;
}
