import { fromISODateString, isRecord } from "common";

/** In place of a value that can't be used. */
export const INVALID: unique symbol = Symbol("INVALID");

/** Gives the value as the app can use it. */
export type Reader<T> = (value: unknown) => T | typeof INVALID;

// Beyond two digits an exponent would unfold into more zeros than fit on any screen.
const DECIMAL = /^-?\d+(?:\.\d+)?(?:e[+-]?\d{1,2})?$/i;

/** Also for words of a fixed list: the server may add one that the app doesn't know yet. */
export const text = <T extends string>(value: unknown) =>
  typeof value === "string" ? (value as T) : INVALID;
export const flag = check<boolean>((value) => typeof value === "boolean");
export const number = check<number>(Number.isFinite);
export const digits = check<number>(
  (value) => Number.isInteger(value) && Number(value) >= 0 && Number(value) <= 30,
);
export const decimal = check<string>((value) => typeof value === "string" && DECIMAL.test(value));
export const time = check<string>(
  (value) => typeof value === "string" && !Number.isNaN(fromISODateString(value)),
);

function check<T>(isUsable: (value: unknown) => boolean): Reader<T> {
  return (value) => (isUsable(value) ? (value as T) : INVALID);
}

/** Taken as it came: whoever reads it does without, or reads it with care. */
export const unchecked = <T>(value: unknown) => value as T;

/** `null` says something, and so does its absence. */
export function nullable<T>(read: Reader<T>): Reader<T | null> {
  return (value) => (isMissing(value) ? null : read(value));
}

/** May be missing, but not odd. */
export function validOrMissing<T>(read: Reader<T>, substitute?: T): Reader<T | undefined> {
  return (value) => (isMissing(value) ? substitute : read(value));
}

function isMissing(value: unknown): boolean {
  return value === undefined || value === null;
}

/** Costs nothing but itself when it is odd. */
export function optional<T>(read: Reader<T>): Reader<T | undefined>;
export function optional<T>(read: Reader<T>, substitute: NoInfer<T>): Reader<T>;
export function optional<T>(read: Reader<T>, substitute?: T): Reader<T | undefined> {
  return (value) => {
    const usable = read(value);
    return usable === INVALID ? substitute : usable;
  };
}

/** One for each member. */
type Readers<T> = { [Name in keyof T]-?: Reader<T[Name]> };

/** Odd as soon as one of its members is. */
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
        // What is left out must be gone: a member without a value would hide one that the app knows already.
        const { [name]: _, ...others } = usable;
        usable = member === undefined ? others : { ...others, [name]: member };
      }
    }
    return usable as T;
  };
}

/** Whatever the names are. Leaves odd members out. */
export function table<T>(read: Reader<T>): Reader<Record<string, T>> {
  return (value) => {
    const readers = isRecord(value) && Object.keys(value).map((name) => [name, optional(read)]);
    return readers ? record<Record<string, T>>(Object.fromEntries(readers))(value) : INVALID;
  };
}

/** Leaves odd items out. */
export function list<T>(read: Reader<T>): Reader<T[]> {
  return (value) => {
    if (!Array.isArray(value)) {
      return INVALID;
    }
    const items = value.map(read);
    return items.every((item, index) => item === value[index])
      ? value
      : items.filter((item) => item !== INVALID);
  };
}

/** Odd as soon as one of its items is: for what a payment depends on. */
export function strictList<T>(read: Reader<T>): Reader<T[]> {
  const readItems = list(read);
  return (value) => {
    const items = readItems(value);
    return Array.isArray(items) && Array.isArray(value) && items.length === value.length ? items : INVALID;
  };
}

/** A part of a long list. Its total counts what is still to come, so items that are left out count no more. */
export function page<T>(read: Reader<T>): Reader<{ items: T[]; total: number }> {
  const readPage = record<{ items: T[]; total: number }>({ items: list(read), total: number });
  return (value) => {
    const usable = readPage(value);
    if (usable === INVALID || usable === value) {
      return usable;
    }
    const leftOut = (value as typeof usable).items.length - usable.items.length;
    return { ...usable, total: usable.total - leftOut };
  };
}
