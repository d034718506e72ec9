import { fromISODateString, isRecord } from "common";

/** In place of a value that can't be used. */
export const ODD: unique symbol = Symbol("ODD");

/** Gives the value as the app can use it. */
export type Reader = (value: unknown) => unknown;

// Beyond two digits an exponent would unfold into more zeros than fit on any screen.
const DECIMAL = /^-?\d+(?:\.\d+)?(?:e[+-]?\d{1,2})?$/i;

export const text = check((value) => typeof value === "string");
export const flag = check((value) => typeof value === "boolean");
export const number = check(Number.isFinite);
export const digits = check((value) => Number.isInteger(value) && Number(value) >= 0 && Number(value) <= 30);
export const decimal = check((value) => typeof value === "string" && DECIMAL.test(value));
export const time = check((value) => typeof value === "string" && !Number.isNaN(fromISODateString(value)));

function check(isUsable: (value: unknown) => boolean): Reader {
  return (value) => (isUsable(value) ? value : ODD);
}

/** `null` says something, and so does its absence. */
export function nullable(read: Reader): Reader {
  return (value) => (isMissing(value) ? null : read(value));
}

/** May be missing, but not odd. */
export function absentOr(read: Reader): Reader {
  return (value) => (isMissing(value) ? undefined : read(value));
}

function isMissing(value: unknown): boolean {
  return value === undefined || value === null;
}

/** Costs nothing but itself when it is odd. */
export function optional(read: Reader, substitute?: unknown): Reader {
  return (value) => {
    const usable = read(value);
    return usable === ODD ? substitute : usable;
  };
}

/** Odd as soon as one of its members is. Members without a reader are taken as they are. */
export function record<T extends object>(readers: { [Name in keyof T]?: Reader }): Reader {
  const members = Object.entries<Reader>(readers as Record<string, Reader>);
  return (value) => {
    if (!isRecord(value)) {
      return ODD;
    }
    let usable = value;
    for (const [name, read] of members) {
      const member = read(value[name]);
      if (member === ODD) {
        return ODD;
      }
      if (member !== value[name]) {
        // What is left out must be gone: a member without a value would hide one that the app knows already.
        const { [name]: _, ...others } = usable;
        usable = member === undefined ? others : { ...others, [name]: member };
      }
    }
    return usable;
  };
}

/** Whatever the names are. Leaves odd members out. */
export function table(read: Reader): Reader {
  return (value) => {
    const readers = isRecord(value) && Object.keys(value).map((name) => [name, optional(read)]);
    return readers ? record(Object.fromEntries(readers))(value) : ODD;
  };
}

/** Leaves odd items out. */
export function list(read: Reader): Reader {
  return (value) => {
    if (!Array.isArray(value)) {
      return ODD;
    }
    const items = value.map(read);
    return items.every((item, index) => item === value[index]) ? value : items.filter((item) => item !== ODD);
  };
}

/** Odd as soon as one of its items is: for what a payment depends on. */
export function wholeList(read: Reader): Reader {
  const readItems = list(read);
  return (value) => {
    const items = readItems(value);
    return Array.isArray(items) && Array.isArray(value) && items.length === value.length ? items : ODD;
  };
}

/** A part of a long list. Its total counts what is still to come, so items that are left out count no more. */
export function page(read: Reader): Reader {
  const readPage = record<{ items: unknown; total: unknown }>({ items: list(read), total: number });
  return (value) => {
    const usable = readPage(value) as { items: unknown[]; total: number } | typeof ODD;
    if (usable === ODD || usable === value) {
      return usable;
    }
    const leftOut = (value as typeof usable).items.length - usable.items.length;
    return { ...usable, total: usable.total - leftOut };
  };
}
