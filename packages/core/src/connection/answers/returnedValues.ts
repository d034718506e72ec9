import { isRecord } from "common";
import { INVALID, type Reader } from "./valueReaders";

/** The parameters whose values can come from `returned`. */
const PARAMETERS = ["id", "session_id", "withdrawal_id", "last_ts"];

/** The values that the server has sent. The keys are the texts that the app uses instead. */
const originals = new Map<unknown, unknown>();

/**
 * For values that the app sends back to the server. If `read` converts a value, such as a numeric id,
 * `restoreReturnedValues` can undo that.
 */
export function returned(read: Reader<string>): Reader<string> {
  return (value) => {
    const usable = read(value);
    if (usable !== INVALID && usable !== value) {
      originals.set(usable, value);
    }
    return usable;
  };
}

/** Returns the parameters of a call with the values of earlier answers exactly as the server has sent them. */
export function restoreReturnedValues(params: unknown): unknown {
  if (!isRecord(params)) {
    return params;
  }
  const names = PARAMETERS.filter((name) => originals.has(params[name]));
  return { ...params, ...Object.fromEntries(names.map((name) => [name, originals.get(params[name])])) };
}
