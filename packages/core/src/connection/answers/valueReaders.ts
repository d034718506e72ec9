import { isRecord, toFiniteBigNumber } from "common";

/** Returned instead of a value that can't be used. */
export const INVALID: unique symbol = Symbol("INVALID");

/** Checks a value from the server. Returns the value in the form that the app uses, or `INVALID`. */
export type Reader<T> = (value: unknown) => T | typeof INVALID;

// The exponent has two digits at most, because a large one could expand to millions of zeros.
const DECIMAL = /^-?\d+(?:\.\d+)?(?:e[+-]?\d{1,2})?$/i;

/**
 * Accepts any text. This is also used for values from a fixed list, because the server may add values that the app
 * doesn't know yet.
 */
export const text = <T extends string>(value: unknown) =>
  typeof value === "string" ? (value as T) : INVALID;

export const flag = check<boolean>((value) => typeof value === "boolean");

export const number = check<number>(Number.isFinite);

export const digits = check<number>(
  (value) => typeof value === "number" && Number.isInteger(value) && value >= 0 && value <= 30,
);

/** Returns an amount or a rate as text without an exponent or extra zeros, even if the server has sent a number. */
export const decimal: Reader<string> = (value) =>
  typeof value === "number" || (typeof value === "string" && DECIMAL.test(value))
    ? (toFiniteBigNumber(value)?.toFixed() ?? INVALID)
    : INVALID;

/** For ids and times that the app passes back unchanged. */
export const textOrNumber = check<string | number>(
  (value) => typeof value === "string" || typeof value === "number",
);

function check<T>(isUsable: (value: unknown) => boolean): Reader<T> {
  return (value) => (isUsable(value) ? (value as T) : INVALID);
}

/** Accepts any value, so the code that uses the value has to cope with invalid ones. */
export const anyValue = <T>(value: unknown) => value as T;

/** Returns `null` if the value is `null` or missing. */
export function nullable<T>(read: Reader<T>): Reader<T | null> {
  return (value) => (isMissing(value) ? null : read(value));
}

/** A missing value is fine, but an invalid one is rejected. */
export function strictOptional<T>(read: Reader<T>): Reader<T | undefined>;
export function strictOptional<T>(read: Reader<T>, substitute: NoInfer<T>): Reader<T>;
export function strictOptional<T>(read: Reader<T>, substitute?: T): Reader<T | undefined> {
  return (value) => (isMissing(value) ? substitute : read(value));
}

function isMissing(value: unknown): boolean {
  return value === undefined || value === null;
}

/** Leaves out a missing or invalid value or replaces it with `substitute`, so that the rest of the record stays valid. */
export function optional<T>(read: Reader<T>): Reader<T | undefined>;
export function optional<T>(read: Reader<T>, substitute: NoInfer<T>): Reader<T>;
export function optional<T>(read: Reader<T>, substitute?: T): Reader<T | undefined> {
  return (value) => {
    const usable = value === undefined ? INVALID : read(value);
    return usable === INVALID ? substitute : usable;
  };
}

type Readers<T> = { [Name in keyof T]-?: Reader<T[Name]> };

/** Rejects a record if one of its members is invalid. */
export function record<T extends object>(readers: Readers<NoInfer<T>>): Reader<T> {
  const members = Object.entries<Reader<unknown>>(readers);
  return (value) => {
    if (!isRecord(value)) {
      return INVALID;
    }
    let usable = value;
    for (const [name, read] of members) {
      const member = read(value[name]);
      if (member === INVALID) {
        return INVALID;
      }
      if (member !== value[name]) {
        // Omit a member that has no usable value. If it were set to `undefined`, it could overwrite a value that the
        // app already knows.
        const { [name]: _, ...others } = usable;
        usable = member === undefined ? others : { ...others, [name]: member };
      }
    }
    return usable as T;
  };
}

/** Reads an object that can have any keys. Leaves out keys with invalid values. */
export function table<T>(read: Reader<T>): Reader<Record<string, T>> {
  return (value) => {
    const readers = isRecord(value) && Object.keys(value).map((name) => [name, optional(read)]);
    return readers ? record<Record<string, T>>(Object.fromEntries(readers))(value) : INVALID;
  };
}

/** Leaves out invalid items. A missing list is empty. */
export function list<T>(read: Reader<T>): Reader<T[]> {
  return (value) => {
    if (!Array.isArray(value)) {
      return isMissing(value) ? [] : INVALID;
    }
    const items = value.map(read);
    return items.every((item, index) => item === value[index])
      ? value
      : items.filter((item) => item !== INVALID);
  };
}

/** Rejects a list if it's missing, or if one of its items is invalid. For data that payments or settings depend on. */
export function strictList<T>(read: Reader<T>): Reader<T[]> {
  const readItems = list(read);
  return (value) => {
    const items = readItems(value);
    return Array.isArray(items) && Array.isArray(value) && items.length === value.length ? items : INVALID;
  };
}

/**
 * Reads a page of a long list. Subtracts invalid items from `total`, because the app uses `total` to find out how much
 * there is still to load.
 */
export function page<T>(read: Reader<T>): Reader<{ items: T[]; total: number }> {
  const readPage = record<{ items: T[]; total: number }>({ items: list(read), total: optional(number, 0) });
  return (value) => {
    const usable = readPage(value);
    if (usable === INVALID || usable === value) {
      return usable;
    }
    const { items } = value as { items?: unknown[] | null };
    return { ...usable, total: usable.total + usable.items.length - (items?.length ?? 0) };
  };
}
