import * as v from "valibot";
import { decimalText } from "../domain/money";

/** For methods without parameters of their own. Ignores any parameters that the app sends. */
export const emptyObject = v.object({});
/** Like `emptyObject`, for methods whose parameters have the type `undefined`. */
export const noParams = v.pipe(
  v.unknown(),
  v.transform(() => undefined),
);

export const text = v.string();
export const nonEmptyText = v.pipe(v.string(), v.nonEmpty());

/** Removes unnecessary zeros. */
export const amount = v.pipe(
  v.string(),
  v.maxLength(60),
  v.regex(/^\d+(\.\d+)?$/),
  v.transform((value) => decimalText(value)),
);

/** Converts the time to UTC, so that times can be compared as texts. */
export const time = v.pipe(
  v.string(),
  v.regex(/^\d{4}-\d\d-\d\dT/),
  v.check((value) => !Number.isNaN(Date.parse(value))),
  v.transform((value) => new Date(value).toISOString()),
);

export const pageSize = v.pipe(v.number(), v.integer(), v.minValue(1));
export const pin = v.pipe(v.string(), v.regex(/^\d{4}$/));

/** Replaces the library's own check, which overflows the stack with large files. */
export const base64 = v.pipe(
  v.string(),
  v.check((value) => value.length % 4 === 0 && /^[A-Za-z0-9+/]+={0,2}$/.test(value), "Not valid base64"),
);
