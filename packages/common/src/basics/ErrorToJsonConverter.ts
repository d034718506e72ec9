/*
 * Copies selected text and number members of an error and nests its cause in the same form, down
 * to a fixed depth.
 */
import { isRecord } from "./errors";
import type { Json } from "./json";

/**
 * The outermost error has depth 0, so there are at most six levels, even if a cause refers back to
 * itself.
 */
const MAX_CAUSE_DEPTH = 5;

/** Converts an error to plain JSON, for places that can't store an `Error`. */
export class ErrorToJsonConverterImpl {
  convert(error: unknown): Json {
    return this._convert(error, 0);
  }

  private _convert(error: unknown, depth: number): Json {
    if (!isRecord(error)) {
      return String(error);
    }
    const json: { [key: string]: Json } = {};
    // Members are read by name because `JSON.stringify` skips an `Error`'s own `message`, which
    // isn't enumerable.
    for (const key of ["name", "message", "kind", "description", "code"]) {
      const value = error[key];
      if (typeof value === "string" || typeof value === "number") {
        json[key] = value;
      }
    }
    const cause = error.cause ?? error.raw;
    if (cause !== undefined && cause !== null && depth < MAX_CAUSE_DEPTH) {
      json.cause = this._convert(cause, depth + 1);
    }
    return json;
  }
}
