import type { OpaqueId } from "api";
import { LazyPathImpl, type Path, readPositiveDecimal } from "common";

/** The value of a query parameter. `null` stands for a parameter without a value, such as in "?edit". */
export type QueryText = string | null | undefined;

/**
 * The parts of a path that is being created. The first segment names the route. `undefined` leaves out a segment or a
 * query parameter, and `null` writes a parameter without a value.
 */
export interface PathParts {
  segments: (string | undefined)[];
  query: Record<string, string | null | undefined>;
}

/**
 * Reads and writes a parameter in a path. Without `read` and `write`, the parameter is only passed from screen to
 * screen.
 */
export interface Param<T> {
  read?(path: Path): T | undefined;
  write?(value: T | undefined, parts: PathParts): void;
  key?: string;
  /**
   * Returns the part of the text that may appear in links that others can write or see. If this function is missing,
   * the whole text may appear there.
   */
  publish?(text: QueryText): QueryText;
  /** The parameter may appear in links, but not in analytics events. */
  isPersonal?: true;
  isPath?: true;
  required?: boolean;
}

/** A path is invalid without this parameter. */
export interface RequiredParam<T> extends Param<T> {
  required: true;
}

export function required<T>(param: Param<T>): RequiredParam<T> {
  return { ...param, required: true };
}

export function neverWrittenToPath<T>(param: Param<T>): Param<T> {
  return { ...param, write: undefined };
}

export function neverReadFromPath<T>(param: Param<T>): Param<T> {
  return { ...param, read: undefined };
}

export function withDefault<T>(param: Param<T>, value: T): Param<T> {
  return { ...param, read: (path) => param.read?.(path) ?? value };
}

export function memoryOnly<T>(): Param<T> {
  return {};
}

/** Returns the same parameters, but they are only passed from screen to screen and don't appear in paths. */
export function memoryOnlyParams<Params extends Record<string, Param<unknown>>>(params: Params): Params {
  return Object.fromEntries(Object.keys(params).map((name) => [name, memoryOnly()])) as Params;
}

/** Links from outside the app can't set this parameter, and links that other people see don't contain it. */
export function excludeFromPublicLinks<P extends Param<unknown>>(param: P): P {
  return { ...param, publish: () => undefined };
}

/** A text that appears neither in paths nor in analytics events. */
export function secretInMemory(): Param<string> {
  return excludeFromPublicLinks(memoryOnly());
}

/** Marks personal data, such as what users write to each other, so that it doesn't appear in analytics events. */
export function personal<P extends Param<unknown>>(param: P): P {
  return { ...param, isPersonal: true };
}

export const secondSegment: Param<string> = {
  read: (path) => path.pathname[1],
  write: (value, { segments }) => {
    segments.push(value);
  },
};

/** The id of a record, as the second path segment. Links contain it as text, even if the server has sent a number. */
export const recordIdSegment: Param<OpaqueId> = {
  read: secondSegment.read,
  write: (value, { segments }) => {
    segments.push(value?.toString());
  },
};

function query<T>(
  key: string,
  read: (text: QueryText) => T | undefined,
  write: (value: T) => string | null | undefined,
): Param<T> {
  return {
    key,
    read: (path) => read(path.params?.[key]?.[0]),
    write: (value, parts) => {
      parts.query[key] = value === undefined ? undefined : write(value);
    },
  };
}

export function text<T extends string = string>(key: string): Param<T> {
  return query<T>(
    key,
    (value) => (value ?? undefined) as T | undefined,
    (value) => value,
  );
}

export function nonEmptyText<T extends string = string>(key: string): Param<T> {
  return query<T>(
    key,
    (value) => (value || undefined) as T | undefined,
    (value) => value,
  );
}

/** The id of a record, as a query parameter. Links contain it as text, even if the server has sent a number. */
export function recordId(key: string): Param<OpaqueId> {
  return query<OpaqueId>(key, (value) => value || undefined, String);
}

/** A parameter that accepts the listed values, and reads any other text as the fallback. */
export function oneOf<T extends string>(key: string, values: readonly T[], fallback?: T): Param<T> {
  return query<T>(
    key,
    (text) => values.find((value) => value === text) ?? (text ? fallback : undefined),
    (value) => value,
  );
}

/** A secret of the user. Links from outside can't set it, and public links don't contain it. */
export function secretText(key: string): Param<string> {
  return excludeFromPublicLinks(text(key));
}

export function decimal(key: string): Param<string> {
  return query(key, readPositiveDecimal, (value) => value);
}

/**
 * An amount that the user may not have finished typing. If it isn't a valid number, public links don't contain it, and
 * links from outside can't set it.
 */
export function unfinishedAmount(key: string): Param<string> {
  return { ...text(key), publish: readPositiveDecimal };
}

export function flag(key: string): Param<boolean> {
  return query(key, readFlag, (value) => (value ? null : "0"));
}

function readFlag(text: QueryText): boolean | undefined {
  switch (text) {
    case null:
    case "1":
    case "true":
    case "yes":
    case "on":
      return true;
    case "0":
    case "false":
    case "no":
    case "off":
      return false;
    default:
      return undefined;
  }
}

export function integer<T extends number = number>(key: string): Param<T> {
  return query<T>(
    key,
    (text) => {
      const value = Number.parseInt(text ?? "", 10);
      return Number.isSafeInteger(value) ? (value as T) : undefined;
    },
    (value) => value.toString(),
  );
}

/** A time in epoch milliseconds. Links contain the number in base 36, which is shorter. */
export function time(key: string): Param<number> {
  return query(
    key,
    (text) => {
      // Create a `Date` first, because it turns times outside of its range into NaN. Formatting such a time later would
      // throw an error.
      const value = new Date(Number.parseInt(text ?? "", 36)).getTime();
      return Number.isNaN(value) ? undefined : value;
    },
    (value) => value.toString(36),
  );
}

/** A path of the app as a parameter of another path. */
export function nestedPath(key: string): Param<Path> {
  const param = query<Path>(
    key,
    (text) => (typeof text === "string" ? new LazyPathImpl(text) : undefined),
    (value) => value.toString(),
  );
  return { ...param, isPath: true };
}
